import { randomUUID } from 'node:crypto';

import { accounts, type Account } from '../kept/accounts.ts';
import type { Clock } from '../kept/clock.ts';
import type { Database } from '../kept/database.ts';
import { members, type Member } from '../kept/members.ts';
import { readToken, signToken, type Purpose } from './tokens.ts';

const HOUR = 3600;
const YEAR = 365 * 24 * HOUR;

type AccountPurpose = Extract<Purpose, 'identity' | 'refresh' | 'new-password' | 'chat'>;

/** The tokens of someone who has just signed in, or whose old ones ran out. */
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

/** Lets who is signed in into the chat, as themselves or as the member whom they act for. */
export const startChat = (database: Database, clock: Clock, account: Account, member: Member): string =>
  tokenOfAccount(database, clock, 'chat', account, HOUR, { member: member.id, jti: randomUUID() });

/** Who speaks with this token in the chat. It ends with the login that it was given to. */
export function memberOfChatToken(database: Database, clock: Clock, token: string): Member | undefined {
  const member = readAccountToken(database, clock, 'chat', token)?.claims.member;
  return members(database).get(String(member));
}

/** Whose token it is: nobody's when it is forged, expired, from before a new password, or of a deleted account. */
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
