import { randomBytes, scrypt, timingSafeEqual } from 'node:crypto';
import { promisify } from 'node:util';

const deriveAtOnce = promisify(scrypt) as (password: string, salt: string, length: number) => Promise<Buffer>;

let last: Promise<unknown> = Promise.resolve();

/** One after the other: the few threads that do it read all files, too, for which everybody would wait. */
function derive(...of: Parameters<typeof deriveAtOnce>): Promise<Buffer> {
  const key = last.then(() => deriveAtOnce(...of));
  last = key.catch(() => undefined);
  return key;
}

export async function hashPassword(password: string): Promise<string> {
  const salt = randomBytes(16).toString('hex');
  return `${salt}:${(await derive(password, salt, 32)).toString('hex')}`;
}

/** Of an account without a password, which nobody has guessed. */
const NO_HASH = `${'0'.repeat(32)}:${'0'.repeat(64)}`;

/** Takes as long where there is no account: else the time would tell who has one. */
export async function isPassword(password: string, hash = NO_HASH): Promise<boolean> {
  const [salt = '', key = ''] = hash.split(':');
  return timingSafeEqual(await derive(password, salt, 32), Buffer.from(key, 'hex'));
}
