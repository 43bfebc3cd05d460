/** What members can react with, by the type that the chat knows, in the order in which they are offered. */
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
