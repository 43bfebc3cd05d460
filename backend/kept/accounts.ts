import { randomBytes } from 'node:crypto';

import type { Clock } from './clock.ts';
import { collection } from './collection.ts';
import { transaction, type Database } from './database.ts';
import { members } from './members.ts';

/** Someone who can sign in. The member whom it belongs to may come into being later. */
export interface Account {
  id: string;
  username?: string;
  /** In small letters. */
  email?: string;
  password?: string;
  googleId?: string;
  name?: string;
  photoUrl?: string;
  createdAt: string;
  /** Whether Google, or a mail that was sent there, has shown that the address is the member's own. */
  isEmailProven?: boolean;
  /** How often the password was replaced or taken away: tokens from before the last time count no more. */
  passwordResets?: number;
}

export const accounts = collection<Account>('account', ['email', 'googleId', 'username']);

/** The account with this password, or with none. Whoever is signed in has to sign in again. */
export const withPassword = (account: Account, password: string | undefined): Account => ({
  ...account,
  password,
  passwordResets: (account.passwordResets ?? 0) + 1,
});

/**
 * The account of someone whom Google knows by its address. Anybody may have chosen the password of an address that
 * nobody had proven: it goes.
 */
export const withProvenEmail = (account: Account): Account => ({
  ...(account.password && !account.isEmailProven ? withPassword(account, undefined) : account),
  isEmailProven: true,
});

/**
 * Stores the account together with its member, who is made when there is none. With an e-mail address an
 * anonymous member becomes a free one, and keeps the username and all that belongs to it.
 */
export function saveWithMember(database: Database, clock: Clock, account: Account): Account {
  return transaction(database, () => {
    const member = members(database).get(account.username ?? '') ?? {
      id: `member-${randomBytes(6).toString('hex')}`,
      role: 'ANON',
      createdAt: clock.now().toISOString(),
      hasAccess: false,
    };
    const role = member.role === 'ANON' && account.email ? 'FREE' : member.role;
    members(database).save({ ...member, role, email: account.email });
    return accounts(database).save({ ...account, username: member.id });
  });
}
