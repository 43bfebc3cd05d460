import { signInAs, startBackend } from 'test/backend';

import { identityKit } from '~/platform/identity/kit';

import { startAnonymously } from './anonymous-start';

/**
 * Starts without a signed-in member. Requests to URLs that contain `held` wait until `letAnswer` is called.
 */
async function startSignedOut(held: string) {
  const { store } = await startBackend('fiona');
  await identityKit.signOut();
  const { promise: mayAnswer, resolve: letAnswer } = Promise.withResolvers<void>();
  const { fetch } = globalThis;
  globalThis.fetch = async (input, init) => {
    const request = new Request(input, init);
    if (request.url.includes(held)) await mayAnswer;
    return fetch(request);
  };
  return { store, letAnswer };
}

test('a late response to an anonymous start doesn’t replace a member who has logged in since', async () => {
  const { store, letAnswer } = await startSignedOut('accounts:signUp');
  const start = startAnonymously(store.dispatch, () => true);
  await signInAs('fiona');
  letAnswer();
  await expect(start).rejects.toThrow();
  expect(identityKit.getUser()?.email).toBe('fiona@kiv.test');
});

test('an anonymous start stops if the member goes on to the login', async () => {
  const { store, letAnswer } = await startSignedOut('member/anon');
  let isAtDoor = true;
  const start = startAnonymously(store.dispatch, () => isAtDoor);
  isAtDoor = false;
  letAnswer();
  expect(await start).toBe(false);
  const { claims } = await identityKit.readToken(identityKit.getUser()!);
  expect(claims.kiv_user_role).toBeUndefined();

  expect(await startAnonymously(store.dispatch, () => true)).toBe(true);
});
