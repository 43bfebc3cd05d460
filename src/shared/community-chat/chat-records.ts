// Records that the server of the support groups' chat sends.

export const StreamChatRole = { NutritionCoach: 'nutrition_coach' } as const;

export interface ChatUser {
  id: string;
  name?: string;
  image?: string;
  role: string;
  /** Time in ISO format. */
  last_active?: string;
}

export interface ChatReaction {
  type: string;
  user: ChatUser;
}

export interface ChatMessage {
  id: string;
  channel_id: string;
  text: string;
  user: ChatUser;
  quoted?: Pick<ChatMessage, 'id' | 'text' | 'user'>;
  sent_at: string;
  is_edited: boolean;
  is_deleted: boolean;
  is_pinned: boolean;
  reactions: ChatReaction[];
}

/** The events that an open chat receives, with their data. */
export interface ChatEvents {
  message: ChatMessage;
  /** The member has read the channel on this or another phone, or marked messages there as unread. */
  read: { channel_id: string };
}

export interface ChatChannelMember {
  user_id: string;
  user?: ChatUser;
}

export interface ChatChannel {
  id: string;
  name?: string;
  disabled: boolean;
  last_message_at: string;
  read_until: string;
  unread: number;
  members: ChatChannelMember[];
}
