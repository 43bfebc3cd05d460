/**
 * The kind of answers that an item can get: a post gets comments, a comment gets replies, a reply gets none.
 */
export type ReplyType = 'comment' | 'reply' | 'none';

/** The name of an item in analytics, by the kind of answers that it can get. */
export const postTypeOf = { comment: 'post', reply: 'comment', none: 'reply' } as const satisfies Record<
  ReplyType,
  string
>;
