import { startBackend } from 'test/backend';

import { freemiumAnalyticsService } from '~/analytics/freemium/freemium-analytics-service';
import { clearCrashReports, getCrashReports } from '~/platform/crash-reports/reports';
import * as google from '~/platform/google-sign-in';
import { identityKit } from '~/platform/identity/kit';

import { signUpWithGoogle } from './sign-up-with-google';

const track = jest.spyOn(freemiumAnalyticsService, 'track');
const refusal = (code: string) => Object.assign(new Error('Refused'), { code });

beforeEach(async () => {
  await startBackend('fiona');
  clearCrashReports();
  track.mockClear();
});

it.each([
  ['a used account', 'auth/credential-already-in-use', 'This account is already in use.', 'firebase', 0],
  ['a lost connection', 'auth/network-request-failed', 'You seem to be offline.', 'firebase', 0],
  ['any other refusal', 'auth/operation-not-allowed', 'Something went wrong.', 'firebase', 1],
  ['a failure of Google’s window', undefined, 'Something went wrong.', 'google', 1],
])('shows one error for %s, and reports who caused it', async (_what, code, message, provider, reports) => {
  await identityKit.signInAnonymously();
  const choice = jest.spyOn(google, 'signInToGoogle');
  if (code) choice.mockResolvedValue({ type: 'success', idToken: 'token' });
  else choice.mockRejectedValue(new Error('The Google window didn’t open'));
  jest.spyOn(identityKit, 'linkGoogle').mockRejectedValue(refusal(code ?? ''));

  const onError = jest.fn<void, [Error]>();
  expect(await signUpWithGoogle(onError)).toBeUndefined();
  expect(onError.mock.calls.map(([error]) => error.message)).toEqual([expect.stringContaining(message)]);
  expect(track.mock.calls.flat()).toMatchObject([
    {
      event_name: 'SSO_Account_Creation_Error_Received',
      provider,
      error_message: onError.mock.calls[0]?.[0].message,
    },
  ]);
  expect(getCrashReports()).toHaveLength(reports);
});

it('a member with an account can’t add a Google account', async () => {
  const choice = jest.spyOn(google, 'signInToGoogle').mockClear();
  const onError = jest.fn<void, [Error]>();
  await signUpWithGoogle(onError);
  expect(onError.mock.calls[0]?.[0].message).toBe('We couldn’t create your account. Please try again.');
  expect(choice).not.toHaveBeenCalled();
});
