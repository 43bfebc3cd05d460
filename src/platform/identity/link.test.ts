import { startBackend } from 'test/backend';

import { identityKit } from './kit';

test('a second try of a sign-up whose answer was lost counts only with the password of the first', async () => {
  const { control } = await startBackend('fiona');
  await identityKit.signOut();
  await identityKit.signInAnonymously();
  await control({ fault: 'lost-answer', path: 'accounts:signUp', times: 1 });
  const link = (password: string) => identityKit.linkEmail('nora@kiv.test', password);
  await expect(link('the first one')).rejects.toThrow('network');
  await expect(link('another one')).rejects.toThrow('auth/');
  await link('the first one');
  expect(identityKit.getUser()?.email).toBe('nora@kiv.test');
});
