import { isDraft, original as originalOf } from '@reduxjs/toolkit';

import type { CommunityPost, Upvotes } from './types';

/** The upvotes once the member has given this one and taken back the one before; without a type, only the latter. */
export function changeUpvote(upvotes: Upvotes, type?: string): Upvotes {
  const changed = Object.fromEntries(
    Object.entries(upvotes).map(([key, upvote]) => [
      key,
      upvote.user_upvoted ? { ...upvote, count: upvote.count - 1, user_upvoted: false } : upvote,
    ]),
  );
  if (type) changed[type] = { type, count: (changed[type]?.count ?? 0) + 1, user_upvoted: true };
  return changed;
}

const original = (items: readonly CommunityPost[]): readonly CommunityPost[] =>
  isDraft(items) ? (originalOf(items as CommunityPost[]) ?? items) : items;

/**
 * Changes the one item that is meant, wherever it stands: a post, a comment or a reply. Nothing else is touched, so that
 * only this item is drawn anew. Returns the upvote that the member had given it before.
 */
export function changeUpvoteIn(
  items: readonly CommunityPost[],
  id: string,
  type?: string,
): string | undefined {
  const isHere = (item: CommunityPost): boolean => item.id === id || item.replies.some(isHere);
  // To look through the draft itself would copy all of it.
  const place = original(items).findIndex(isHere);
  const item = items[place];
  if (!item) return undefined;
  if (item.id !== id) return changeUpvoteIn(item.replies, id, type);
  const former = Object.keys(item.upvotes).find((key) => item.upvotes[key]?.user_upvoted);
  item.upvotes = changeUpvote(item.upvotes, type);
  return former;
}
