import { createHmac, randomBytes, timingSafeEqual } from 'node:crypto';

import type { Database } from '../kept/database.ts';
import { settings } from '../kept/settings.ts';

/** What a token may be used for: one kind is never taken for another. */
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

/** What only this backend can tell of a member: the support chat believes whoever brings it. */
export const proofForSupportChat = (database: Database, username: string): string =>
  signatureOf(database, 'support-chat', username).toString('hex');

export function signToken(database: Database, purpose: Purpose, claims: Claims): string {
  const content = `${encode({ alg: 'HS256', typ: 'JWT' })}.${encode(claims)}`;
  return `${content}.${signatureOf(database, purpose, content).toString('base64url')}`;
}

/** The claims of a token that this backend signed and that has not expired; else nothing. */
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
