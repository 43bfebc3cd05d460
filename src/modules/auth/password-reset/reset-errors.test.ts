import { clearCrashReports, getCrashReports } from '~/platform/crash-reports/reports';

import { getPasswordResetError } from './reset-errors';

test.each([
  ['auth/user-not-found', 'We couldn’t find an account with this email address.', 0],
  ['auth/invalid-email', 'Please enter a valid email address.', 0],
  ['auth/missing-continue-uri', 'We couldn’t send your link. Please contact us and we’ll help you.', 1],
  ['auth/quota-exceeded', 'We couldn’t send your link. Please check your connection and try again.', 1],
  [undefined, 'We couldn’t send your link. Please check your connection and try again.', 0],
])('the error %s is shown as: %s', (code, text, reports) => {
  clearCrashReports();
  expect(getPasswordResetError(Object.assign(new Error('refused'), code && { code }))).toBe(text);
  expect(getCrashReports().map(({ title }) => title)).toEqual(Array(reports).fill('Auth Error'));
});
