import type { Context } from 'hono';

import type { ChatUser } from '~/shared/community-chat/chat-records';

import {
  chatMemberships,
  chatMessages,
  chatReactions,
  type ChatChannel,
  type ChatMembership,
  type ChatMessage,
} from '../../kept/chat.ts';
import type { Database } from '../../kept/database.ts';
import { members } from '../../kept/members.ts';
import { appOrigin, type MembersOnly } from '../../request.ts';

const userRecord = (database: Database, username: string, lastActiveAt?: string): ChatUser => {
  const member = members(database).get(username);
  return {
    id: username,
    name: member?.firstName,
    role: member?.role === 'STAFF' ? 'nutrition_coach' : 'user',
    last_active: lastActiveAt,
  };
};

export function messageRecord(c: Context<MembersOnly>, message: ChatMessage) {
  const origin = appOrigin(c.req.header('origin'), c);
  const { database } = c.var;
  const { id, username, channelId, quotedId } = message;
  const quoted = quotedId ? chatMessages(database).get(quotedId) : undefined;
  return {
    id,
    channel_id: channelId,
    // Sample messages contain links to http://localhost. Replaces this with the address of the app.
    text: message.isDeleted ? '' : message.text.replace('http://localhost/', `${origin}/`),
    user: userRecord(database, username),
    quoted: quoted && {
      id: quoted.id,
      text: quoted.isDeleted ? '' : quoted.text,
      user: userRecord(database, quoted.username),
    },
    sent_at: message.sentAt,
    is_edited: Boolean(message.editedAt),
    is_deleted: message.isDeleted ?? false,
    is_pinned: message.isPinned ?? false,
    reactions: chatReactions(database)
      .all({ messageId: id })
      .map((reaction) => ({ type: reaction.type, user: userRecord(database, reaction.username) })),
  };
}

/** The count of unread messages stops here, so that requests stay fast. */
const MOST_UNREAD = 1000;

/** Counts the messages that others have written since the member last read the channel. */
function countUnread(database: Database, { username, channelId, readUntil }: ChatMembership): number {
  const span = { by: 'sentAt', from: readUntil, limit: MOST_UNREAD } as const;
  const since = chatMessages(database).all({ channelId }, span);
  return since.filter(
    (message) => message.sentAt > readUntil && message.username !== username && !message.isDeleted,
  ).length;
}

export const channelRecord = (database: Database, channel: ChatChannel, own: ChatMembership) => ({
  id: channel.id,
  name: channel.name,
  disabled: channel.isDisabled,
  last_message_at: channel.lastMessageAt,
  read_until: own.readUntil,
  unread: countUnread(database, own),
  members: chatMemberships(database)
    .all({ channelId: channel.id })
    .map(({ username, lastActiveAt }) => ({
      user_id: username,
      user: userRecord(database, username, lastActiveAt),
    })),
});
