/** What an item takes as answers: a post comments, a comment replies, a reply nothing. */
export type ReplyType = 'comment' | 'reply' | 'none';

/** How analytics call the item. */
export const postTypeOf = { comment: 'post', reply: 'comment', none: 'reply' } as const satisfies Record<
  ReplyType,
  string
>;
