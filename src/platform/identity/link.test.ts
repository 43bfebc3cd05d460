import { startBackend } from 'test/backend';

import { identityKit } from './kit';

test('if the response to a sign-up was lost, trying again only works with the same password', async () => {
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
