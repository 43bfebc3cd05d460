import type { IdentityReport } from '~/platform/identity';
import type { IdentityToken } from '~/platform/identity/types';

import { createReportReader, initialAuthState, type IdentityAuthState } from './auth-state';

const user = { email: null, photoURL: null, isAnonymous: false };

function createReport(role: string) {
  let answer: (token: IdentityToken) => void = () => undefined;
  const token = new Promise<IdentityToken>((resolve) => {
    answer = resolve;
  });
  const report: IdentityReport = { user, readToken: () => token };
  return { report, answer: () => answer({ token: role, claims: { kiv_user_role: role } }) };
}

it.each([
  ['STAFF', { isClassicMember: true, isFreemiumMember: false, isFreemiumAnonymous: false }],
  ['PREMIUM', { isClassicMember: true, isFreemiumMember: false, isFreemiumAnonymous: false }],
  ['FREE', { isClassicMember: false, isFreemiumMember: true, isFreemiumAnonymous: false }],
  ['ANON', { isClassicMember: false, isFreemiumMember: false, isFreemiumAnonymous: true }],
  ['free', initialAuthState.memberClaims],
])('sets the edition for the role %s', async (role, memberClaims) => {
  const states: IdentityAuthState[] = [];
  const { report, answer } = createReport(role);
  answer();
  await createReportReader((state) => states.push(state))(report);
  expect(states).toMatchObject([{ memberClaims }]);
});

it('ignores a token that is read after the member has signed out', async () => {
  const states: IdentityAuthState[] = [];
  const read = createReportReader((state) => states.push(state));
  const { report, answer } = createReport('FREE');
  const slowRead = read(report);
  await read(null);
  answer();
  await slowRead;
  expect(states).toEqual([initialAuthState]);
});

it('treats the member as signed out if the token can’t be read', async () => {
  const states: IdentityAuthState[] = [];
  const readToken = () => Promise.reject(new Error('no token'));
  await createReportReader((state) => states.push(state))({ user, readToken });
  expect(states).toEqual([initialAuthState]);
});
