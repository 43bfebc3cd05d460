/** The emoji of each reaction, by its type in the chat service. The menu shows them in this order. */
export const MessageReactions = {
  thumbs_up: '👍',
  yellow_heart: '💛',
  tada: '🎉',
  pray: '🙏',
  joy: '😂',
  broccoli: '🥦',
} as const;
export type MessageReaction = keyof typeof MessageReactions;
export const messageReactionTypes = Object.keys(MessageReactions) as MessageReaction[];
