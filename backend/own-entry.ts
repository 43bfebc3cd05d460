import { createHash } from 'node:crypto';

import type { Context } from 'hono';

import { z } from 'zod';

import type { Collection } from './kept/collection.ts';
import type { Database } from './kept/database.ts';
import { found, refuse } from './refusals.ts';
import type { MembersOnly } from './request.ts';

interface Owned {
  id: string;
  username: string;
}

type Entries<T extends Owned> = (database: Database) => Collection<T>;

/** The member's own entry with this id. Another member's counts as none. */
export function ownEntry<T extends Owned>(
  c: Context<MembersOnly>,
  entries: Entries<T>,
  id: string,
  name: string,
): T {
  const entry = entries(c.var.database).get(id);
  return found(entry?.username === c.var.member.id ? entry : undefined, name);
}

/** For an id that the app has made: nobody writes over what belongs to another member. */
export function checkIdIsFree<T extends Owned>(c: Context<MembersOnly>, entries: Entries<T>, id: string) {
  const present = entries(c.var.database).get(id);
  if (present && present.username !== c.var.member.id) refuse(409, 'This id is taken.');
}

/** Adds or replaces an entry whose id the app has made. Sent twice, it is there once. */
export function saveOwnEntry<T extends Owned>(
  c: Context<MembersOnly>,
  entries: Entries<T>,
  entry: Omit<T, 'username'>,
): T {
  checkIdIsFree(c, entries, entry.id as string);
  return entries(c.var.database).save({ ...entry, username: c.var.member.id } as T);
}

/** Of an entry whose id the app has made, what it was last sent as: tells another try from a change. */
export const printOf = (sent: object): string =>
  createHash('sha256').update(JSON.stringify(sent)).digest('base64');

/**
 * The member’s entry that was sent in these very words before. Whoever tries again has only not heard of it: what another phone
 * has changed in it since stays.
 */
export function findSentBefore<T extends Owned & { sentAs?: string }>(
  c: Context<MembersOnly>,
  entries: Entries<T>,
  sent: Pick<Owned, 'id'>,
): T | undefined {
  const present = entries(c.var.database).get(sent.id);
  return present?.username === c.var.member.id && present.sentAs === printOf(sent) ? present : undefined;
}

/** In a change, the version that the member saw. */
export const version = { updated_at: z.string().max(100).optional() };

/** Whoever writes a whole entry would undo what another phone has changed in it since they saw it. */
export const hasChangedSince = (stored: { updated_at: string }, seen: string | undefined): boolean =>
  seen !== undefined && seen !== stored.updated_at;
