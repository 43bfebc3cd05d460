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

/**
 * Returns the member's entry with this id. Responds with 404 if there is none, or if it belongs to another
 * member.
 */
export function ownEntry<T extends Owned>(
  c: Context<MembersOnly>,
  entries: Entries<T>,
  id: string,
  name: string,
): T {
  const entry = entries(c.var.database).get(id);
  return found(entry?.username === c.var.member.id ? entry : undefined, name);
}

/** Refuses an id that an entry of another member already has. Call this if the app has created the id. */
export function checkIdIsFree<T extends Owned>(c: Context<MembersOnly>, entries: Entries<T>, id: string) {
  const present = entries(c.var.database).get(id);
  if (present && present.username !== c.var.member.id) refuse(409, 'This id is taken.');
}

/**
 * Adds or replaces an entry whose id the app has created. If the app sends it twice, it is saved only once.
 */
export function saveOwnEntry<T extends Owned>(
  c: Context<MembersOnly>,
  entries: Entries<T>,
  entry: Omit<T, 'username'>,
): T {
  checkIdIsFree(c, entries, entry.id as string);
  return entries(c.var.database).save({ ...entry, username: c.var.member.id } as T);
}

/**
 * Returns a hash of the data that the app has sent. It shows whether a second request is a retry or a change.
 */
export const hashOf = (sent: object): string =>
  createHash('sha256').update(JSON.stringify(sent)).digest('base64');

/**
 * Returns the member's entry if the app has already sent exactly the same data. The app then only repeats the
 * request because it missed the response. Changes from another phone since then must be kept.
 */
export function findSentBefore<T extends Owned & { sentAs?: string }>(
  c: Context<MembersOnly>,
  entries: Entries<T>,
  sent: Pick<Owned, 'id'>,
): T | undefined {
  const present = entries(c.var.database).get(sent.id);
  return present?.username === c.var.member.id && present.sentAs === hashOf(sent) ? present : undefined;
}

/** `updated_at` of the version that the member was changing. */
export const version = { updated_at: z.string().max(100).optional() };

/**
 * Whether the entry has changed since the member loaded it, for example on another phone. Saving the whole
 * entry would undo that change.
 */
export const hasChangedSince = (stored: { updated_at: string }, seen: string | undefined): boolean =>
  seen !== undefined && seen !== stored.updated_at;
