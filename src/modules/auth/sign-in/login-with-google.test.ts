import { startBackend } from 'test/backend';

import * as google from '~/platform/google-sign-in';

import { loginWithGoogle } from './login-with-google';

test.each([
  ['nobody@kiv.test', 'none', "We couldn't find an account with these credentials"],
  ['frank@kiv.test', 'offline', 'Login failed. Please try again'],
  ['frank@kiv.test', '500', 'Login failed. Please try again'],
  ['frank@kiv.test', '429', 'Too many login attempts. Please try again later.'],
])('a Google login as %s with the fault "%s" shows: %s', async (email, fault, message) => {
  const { control } = await startBackend('frank');
  jest.spyOn(google, 'signInToGoogle').mockResolvedValue({ type: 'success', idToken: 'token', email });
  await control({ fault, path: 'user/check' });
  const onError = jest.fn<void, [Error]>();
  await loginWithGoogle(onError, true);
  expect(onError.mock.calls.map(([error]) => error.message)).toEqual([message]);
});
