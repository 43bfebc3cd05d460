import { createSlice, type PayloadAction } from '@reduxjs/toolkit';

/** A message that the chat hasn't confirmed. Its id stays the same when it's sent again. */
export interface UnsentMessage {
  id: string;
  text: string;
  quotedId?: string;
  /** In ISO 8601 format. */
  writtenAt: string;
  isSending: boolean;
}

export interface CommunityChatState {
  /** Text in the input field of each channel, by channel id. */
  drafts: Record<string, string>;
  /** Messages by channel id, oldest first. */
  unsent: Record<string, UnsentMessage[]>;
}

const initialState: CommunityChatState = { drafts: {}, unsent: {} };

interface OfMessage {
  channelId: string;
  id: string;
}

/**
 * Texts that the member has written in chats, but that others can't see yet. Removed when the member logs
 * out.
 */
export const communityChatSlice = createSlice({
  name: 'communityChat',
  initialState,
  reducers: {
    draftChanged({ drafts }, { payload }: PayloadAction<{ channelId: string; text: string }>) {
      if (payload.text) drafts[payload.channelId] = payload.text;
      else delete drafts[payload.channelId];
    },
    /** Moves the text of the input field to the unsent messages. */
    messageWritten(
      { drafts, unsent },
      { payload }: PayloadAction<{ channelId: string; message: Omit<UnsentMessage, 'isSending'> }>,
    ) {
      delete drafts[payload.channelId];
      (unsent[payload.channelId] ??= []).push({ ...payload.message, isSending: true });
    },
    messageTriedAgain({ unsent }, { payload }: PayloadAction<OfMessage>) {
      const message = unsent[payload.channelId]?.find(({ id }) => id === payload.id);
      if (message) message.isSending = true;
    },
    messageNotSent({ unsent }, { payload }: PayloadAction<OfMessage>) {
      const message = unsent[payload.channelId]?.find(({ id }) => id === payload.id);
      if (message) message.isSending = false;
    },
    /** Removes a message that has arrived, or that the member has discarded. */
    messageSettled({ unsent }, { payload }: PayloadAction<OfMessage>) {
      unsent[payload.channelId] = (unsent[payload.channelId] ?? []).filter(({ id }) => id !== payload.id);
    },
  },
});

export const { draftChanged, messageWritten, messageTriedAgain, messageNotSent, messageSettled } =
  communityChatSlice.actions;

interface Holder {
  communityChat: CommunityChatState;
}

const none: UnsentMessage[] = [];

export const selectDraft = (channelId: string) => (state: Holder) =>
  state.communityChat.drafts[channelId] ?? '';
export const selectUnsentMessages = (channelId: string) => (state: Holder) =>
  state.communityChat.unsent[channelId] ?? none;
