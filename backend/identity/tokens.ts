import { createHmac, randomBytes, timingSafeEqual } from 'node:crypto';

import type { Database } from '../kept/database.ts';
import { settings } from '../kept/settings.ts';

/** The purposes of tokens. A token for one purpose isn't valid for any other. */
export type Purpose =
  | 'identity'
  | 'refresh'
  | 'new-password'
  | 'google'
  | 'photo-upload'
  | 'photo-read'
  | 'end-membership'
  | 'support-chat'
  | 'chat';

export interface Claims {
  sub: string;
  iat: number;
  exp: number;
  [claim: string]: unknown;
}

const encode = (value: unknown) => Buffer.from(JSON.stringify(value)).toString('base64url');

function signatureOf(database: Database, purpose: Purpose, content: string): Buffer {
  const key =
    settings(database).get('token-key') ??
    settings(database).save({ id: 'token-key', value: randomBytes(32).toString('hex') });
  return createHmac('sha256', key.value).update(`${purpose}:${content}`).digest();
}

/** Returns a signature that only this backend can create. It proves to the support chat who the member is. */
export const proofForSupportChat = (database: Database, username: string): string =>
  signatureOf(database, 'support-chat', username).toString('hex');

export function signToken(database: Database, purpose: Purpose, claims: Claims): string {
  const content = `${encode({ alg: 'HS256', typ: 'JWT' })}.${encode(claims)}`;
  return `${content}.${signatureOf(database, purpose, content).toString('base64url')}`;
}

/**
 * Returns the claims of a token, or `undefined` if this backend didn't sign it for this purpose, or if it has
 * expired.
 */
export function readToken(
  database: Database,
  purpose: Purpose,
  token: string,
  now: Date,
): Claims | undefined {
  const [head, payload, signature = ''] = token.split('.');
  const expected = signatureOf(database, purpose, `${head}.${payload}`);
  const given = Buffer.from(signature, 'base64url');
  if (!payload || given.length !== expected.length || !timingSafeEqual(given, expected)) return undefined;
  const claims = JSON.parse(Buffer.from(payload, 'base64url').toString()) as Claims;
  return claims.exp * 1000 > now.getTime() ? claims : undefined;
}
