import { createSlice, type PayloadAction } from '@reduxjs/toolkit';

import type { SentMeal } from '~/domain/meal/meal-submission';

import { workSettled } from './notifications';

/** Data from the member that the backend hasn't accepted yet. */
export interface Letter {
  /** The member who entered the data. It's only sent again for this member. Missing for meals. */
  username?: string;
  content: unknown;
  /** True if a meal couldn't be sent. */
  hasFailed?: true;
}

/** Letters by subject. A new letter replaces an earlier one with the same subject. */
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
    /**
     * Call this when the member has discarded the subject. Removes the letter if sending has failed. A letter
     * that is still being sent stays.
     */
    letterDiscarded(state, { payload: subject }: PayloadAction<string>) {
      if (state[subject]?.hasFailed) delete state[subject];
    },
  },
  extraReducers: (builder) =>
    builder.addCase(workSettled, (state, { payload: subject }) => {
      delete state[subject];
    }),
});

export const { letterWritten, letterFailed, letterSettled, letterDiscarded } = outboxSlice.actions;

export const selectLetter =
  (subject: string) =>
  (state: { outbox: OutboxState }): Letter | undefined =>
    state.outbox[subject];

/** Returns new and changed meals that were sent, but that the backend hasn't confirmed. */
export const selectUnansweredMeals = ({ outbox }: { outbox: OutboxState }): SentMeal[] =>
  Object.values(outbox).flatMap(({ content }) => (isMeal(content) ? [content] : []));

const isMeal = (content: unknown): content is SentMeal =>
  typeof content === 'object' && content !== null && 'dishes' in content;
