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

/** The post with that change in the one item that is meant: itself, a comment or a reply. */
export const changeUpvoteIn = (post: CommunityPost, id: string, type?: string): CommunityPost => ({
  ...post,
  upvotes: post.id === id ? changeUpvote(post.upvotes, type) : post.upvotes,
  replies: post.replies.map((reply) => changeUpvoteIn(reply, id, type)),
});
