import AsyncStorage from '@react-native-async-storage/async-storage';

import { storage } from '~/platform/storage';

test('a phone can store and remove texts that are too long for a single entry', async () => {
  const long = JSON.stringify(Array.from({ length: 100_000 }, (_, id) => ({ id, name: 'Crème brûlée 🍮' })));
  await storage.setItem('events', long);
  expect((await storage.getItem('events')) === long).toBe(true);
  const entries = await AsyncStorage.multiGet(await AsyncStorage.getAllKeys());
  for (const [, text] of entries) expect(Buffer.byteLength(text ?? '')).toBeLessThan(2_000_000);

  await storage.setItem('events', 'short');
  expect(await storage.getItem('events')).toBe('short');
  expect(await AsyncStorage.getAllKeys()).toEqual(['events']);
  await storage.setItem('events', long);
  await storage.removeItem('events');
  expect(await AsyncStorage.getAllKeys()).toEqual([]);
});
