import { randomUUID } from 'node:crypto';

import { accounts, type Account } from '../kept/accounts.ts';
import type { Clock } from '../kept/clock.ts';
import type { Database } from '../kept/database.ts';
import { members, type Member } from '../kept/members.ts';
import { readToken, signToken, type Purpose } from './tokens.ts';

const HOUR = 3600;
const YEAR = 365 * 24 * HOUR;

type AccountPurpose = Extract<Purpose, 'identity' | 'refresh' | 'new-password' | 'chat'>;

/** Returns new tokens for an account, after a sign-in or to replace expired ones. */
export function startSession(database: Database, clock: Clock, account: Account) {
  const member = account.username ? members(database).get(account.username) : undefined;
  const idToken = tokenOfAccount(database, clock, 'identity', account, HOUR, {
    user_id: account.id,
    auth_time: Math.floor(clock.now().getTime() / 1000),
    email: account.email,
    name: account.name,
    picture: account.photoUrl,
    firebase: { sign_in_provider: signInProvider(account) },
    ...(member && { kiv_username: member.id, kiv_user_role: member.role }),
  });
  const refreshToken = tokenOfAccount(database, clock, 'refresh', account, YEAR);
  return { idToken, refreshToken, expiresIn: String(HOUR), localId: account.id };
}

export function newPasswordCode(database: Database, clock: Clock, account: Account): string {
  return tokenOfAccount(database, clock, 'new-password', account, HOUR);
}

/**
 * Returns a token for the chat. `member` is the signed-in member, or the one for whom a staff member acts.
 */
export const startChat = (database: Database, clock: Clock, account: Account, member: Member): string =>
  tokenOfAccount(database, clock, 'chat', account, HOUR, { member: member.id, jti: randomUUID() });

/**
 * Returns the member whom a chat token stands for. The token becomes invalid when the account gets a new
 * password.
 */
export function memberOfChatToken(database: Database, clock: Clock, token: string): Member | undefined {
  const member = readAccountToken(database, clock, 'chat', token)?.claims.member;
  return members(database).get(String(member));
}

/**
 * Returns the account of a token. Returns `undefined` if the token is forged, expired or older than the last
 * change of password, or if the account was deleted.
 */
export const accountOfToken = (...which: Parameters<typeof readAccountToken>): Account | undefined =>
  readAccountToken(...which)?.account;

function readAccountToken(database: Database, clock: Clock, purpose: AccountPurpose, token: string) {
  const claims = readToken(database, purpose, token, clock.earliest());
  const account = claims && accounts(database).get(claims.sub);
  return account && claims.resets === resetsOf(account) ? { account, claims } : undefined;
}

function tokenOfAccount(
  database: Database,
  clock: Clock,
  purpose: AccountPurpose,
  account: Account,
  seconds: number,
  claims: Record<string, unknown> = {},
): string {
  const iat = Math.floor(clock.now().getTime() / 1000);
  const about = { sub: account.id, iat, exp: iat + seconds, resets: resetsOf(account) };
  return signToken(database, purpose, { ...about, ...claims });
}

const resetsOf = (account: Account) => account.passwordResets ?? 0;

function signInProvider(account: Account): string {
  if (account.password) return 'password';
  return account.googleId ? 'google.com' : 'anonymous';
}
