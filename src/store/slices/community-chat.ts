import { createSlice, type PayloadAction } from '@reduxjs/toolkit';

/** A message that the chat hasn't confirmed. Its id stays the same however often it is sent. */
export interface UnsentMessage {
  id: string;
  text: string;
  quotedId?: string;
  /** An ISO text. */
  writtenAt: string;
  isSending: boolean;
}

export interface CommunityChatState {
  /** What stands in the field of each channel. */
  drafts: Record<string, string>;
  /** By channel, in the order in which they were written. */
  unsent: Record<string, UnsentMessage[]>;
}

const initialState: CommunityChatState = { drafts: {}, unsent: {} };

interface OfMessage {
  channelId: string;
  id: string;
}

/** What the member has written in chats and others don't see yet. It goes with the member. */
export const communityChatSlice = createSlice({
  name: 'communityChat',
  initialState,
  reducers: {
    draftChanged({ drafts }, { payload }: PayloadAction<{ channelId: string; text: string }>) {
      if (payload.text) drafts[payload.channelId] = payload.text;
      else delete drafts[payload.channelId];
    },
    /** What stood in the field is on its way. */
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
    /** It has arrived, or the member gave it up. */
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
