import type { ChatMessage } from '~/shared/community-chat/chat-records';

const memberActions = [
  'quotedReply',
  'editMessage',
  'markUnread',
  'copyMessage',
  'flagMessage',
  'deleteMessage',
] as const;
const coachActions = [
  'quotedReply',
  'editMessage',
  'markUnread',
  'copyMessage',
  'copyUsername',
  'flagMessage',
  'pinMessage',
  'unpinMessage',
  'deleteMessage',
] as const;
export type MessageAction = (typeof coachActions)[number];

/** Returns what the viewer can do with a message, in the order of the menu. */
export function getMessageActions(
  message: ChatMessage,
  viewer: { id?: string; isCoach: boolean; mayWrite: boolean },
): MessageAction[] {
  const isOwn = message.user.id === viewer.id;
  const isOffered: Record<MessageAction, boolean> = {
    quotedReply: viewer.mayWrite,
    editMessage: isOwn && viewer.mayWrite,
    markUnread: !isOwn,
    copyMessage: message.text !== '',
    copyUsername: true,
    flagMessage: !isOwn,
    pinMessage: !message.is_pinned,
    unpinMessage: message.is_pinned,
    deleteMessage: isOwn || viewer.isCoach,
  };
  return (viewer.isCoach ? coachActions : memberActions).filter((action) => isOffered[action]);
}
