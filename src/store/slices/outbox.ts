import { createSlice, type PayloadAction } from '@reduxjs/toolkit';

/** Something that a member gave and the backend hasn't accepted yet. */
export interface Letter {
  username: string;
  content: unknown;
}

/** One letter a subject: a newer one takes the place of the older. */
export type OutboxState = Record<string, Letter>;

const initialState: OutboxState = {};

export const outboxSlice = createSlice({
  name: 'outbox',
  initialState,
  reducers: {
    letterWritten(state, { payload }: PayloadAction<Letter & { subject: string }>) {
      const { subject, ...letter } = payload;
      state[subject] = letter;
    },
    letterSettled(state, { payload: subject }: PayloadAction<string>) {
      delete state[subject];
    },
  },
});

export const { letterWritten, letterSettled } = outboxSlice.actions;

export const selectLetter =
  (subject: string) =>
  (state: { outbox: OutboxState }): Letter | undefined =>
    state.outbox[subject];
