import { randomBytes, scrypt, timingSafeEqual } from 'node:crypto';
import { promisify } from 'node:util';

const deriveAtOnce = promisify(scrypt) as (password: string, salt: string, length: number) => Promise<Buffer>;

let last: Promise<unknown> = Promise.resolve();

/**
 * Hashes one password at a time. Several at once could occupy all threads that Node also needs to read files.
 */
function derive(...of: Parameters<typeof deriveAtOnce>): Promise<Buffer> {
  const key = last.then(() => deriveAtOnce(...of));
  last = key.catch(() => undefined);
  return key;
}

export async function hashPassword(password: string): Promise<string> {
  const salt = randomBytes(16).toString('hex');
  return `${salt}:${(await derive(password, salt, 32)).toString('hex')}`;
}

/** Used for accounts that don't exist or have no password. No password matches it. */
const NO_HASH = `${'0'.repeat(32)}:${'0'.repeat(64)}`;

/**
 * Whether the password matches the hash. Also takes its time without a hash: a quick answer would reveal that
 * there is no such account.
 */
export async function isPassword(password: string, hash = NO_HASH): Promise<boolean> {
  const [salt = '', key = ''] = hash.split(':');
  return timingSafeEqual(await derive(password, salt, 32), Buffer.from(key, 'hex'));
}
