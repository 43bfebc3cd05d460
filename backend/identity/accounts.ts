import { randomBytes } from 'node:crypto';

import type { Clock } from '../clock.ts';
import { collection } from '../data/collection.ts';
import { transaction, type Database } from '../data/database.ts';
import { members } from '../data/members.ts';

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
  /** How often a forgotten password was replaced: tokens from before the last time count no more. */
  passwordResets?: number;
}

export const accounts = collection<Account>('account', ['email', 'googleId', 'username']);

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
