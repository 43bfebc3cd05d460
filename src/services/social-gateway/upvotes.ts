import { isDraft, original as originalOf } from '@reduxjs/toolkit';

import type { CommunityPost, Upvotes } from './types';

/**
 * Returns the upvotes after the member has changed theirs to `type`. Without a type, only removes the
 * member's upvote.
 */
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
 * Changes the member's upvote of a post, a comment or a reply, and returns the previous one. Leaves all other
 * items untouched, so that only this one is rendered again.
 */
export function changeUpvoteIn(
  items: readonly CommunityPost[],
  id: string,
  type?: string,
): string | undefined {
  const isHere = (item: CommunityPost): boolean => item.id === id || item.replies.some(isHere);
  // Searches the original, because searching the draft would copy all of it.
  const place = original(items).findIndex(isHere);
  const item = items[place];
  if (!item) return undefined;
  if (item.id !== id) return changeUpvoteIn(item.replies, id, type);
  const former = Object.keys(item.upvotes).find((key) => item.upvotes[key]?.user_upvoted);
  item.upvotes = changeUpvote(item.upvotes, type);
  return former;
}
