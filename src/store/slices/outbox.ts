import { createSlice, type PayloadAction } from '@reduxjs/toolkit';

import type { SentMeal } from '~/domain/meal/meal-submission';

import { workSettled } from './notifications';

/** Something that a member gave and the backend hasn't accepted yet. */
export interface Letter {
  /** Nobody else gets to it where it only waits for an answer. */
  username?: string;
  content: unknown;
  /** The member was told that it didn't get through. */
  hasFailed?: true;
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
    letterFailed(state, { payload: subject }: PayloadAction<string>) {
      const letter = state[subject];
      if (letter) letter.hasFailed = true;
    },
    letterSettled(state, { payload: subject }: PayloadAction<string>) {
      delete state[subject];
    },
    /** The member has let go of what it is about. What is on its way gets there all the same. */
    letterLetGo(state, { payload: subject }: PayloadAction<string>) {
      if (state[subject]?.hasFailed) delete state[subject];
    },
  },
  extraReducers: (builder) =>
    builder.addCase(workSettled, (state, { payload: subject }) => {
      delete state[subject];
    }),
});

export const { letterWritten, letterFailed, letterSettled, letterLetGo } = outboxSlice.actions;

export const selectLetter =
  (subject: string) =>
  (state: { outbox: OutboxState }): Letter | undefined =>
    state.outbox[subject];

/** Meals and their changes that were sent and, as far as the phone knows, never stored. */
export const selectUnansweredMeals = ({ outbox }: { outbox: OutboxState }): SentMeal[] =>
  Object.values(outbox).flatMap(({ content }) => (isMeal(content) ? [content] : []));

const isMeal = (content: unknown): content is SentMeal =>
  typeof content === 'object' && content !== null && 'dishes' in content;
