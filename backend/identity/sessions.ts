import type { Clock } from '../clock.ts';
import type { Database } from '../data/database.ts';
import { members } from '../data/members.ts';
import { type Account, accounts } from './accounts.ts';
import { readToken, signToken } from './tokens.ts';

const HOUR = 3600;
const YEAR = 365 * 24 * HOUR;

const seconds = (time: Date) => Math.floor(time.getTime() / 1000);

/** The tokens of someone who has just signed in, or whose old ones ran out. */
export function startSession(database: Database, clock: Clock, account: Account) {
  const iat = seconds(clock.now());
  const member = account.username ? members(database).get(account.username) : undefined;
  const idToken = signToken(database, 'identity', {
    sub: account.id,
    user_id: account.id,
    iat,
    auth_time: iat,
    exp: iat + HOUR,
    email: account.email,
    name: account.name,
    picture: account.photoUrl,
    firebase: { sign_in_provider: signInProvider(account) },
    ...(member && { kiv_username: member.id, kiv_user_role: member.role }),
  });
  const refreshToken = signToken(database, 'refresh', { sub: account.id, iat, exp: iat + YEAR });
  return { idToken, refreshToken, expiresIn: String(HOUR), localId: account.id };
}

function signInProvider(account: Account): string {
  if (account.password) return 'password';
  return account.googleId ? 'google.com' : 'anonymous';
}

/** Whose token it is; nobody when it is forged, expired, older than the password, or of a deleted account. */
export function accountOfToken(
  database: Database,
  clock: Clock,
  purpose: 'identity' | 'refresh',
  token: string,
): Account | undefined {
  const claims = readToken(database, purpose, token, clock.earliest());
  const account = claims && accounts(database).get(claims.sub);
  return account && claims.iat >= (account.tokensSince ?? 0) ? account : undefined;
}
