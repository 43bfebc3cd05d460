import {
  createEntityAdapter,
  createSelector,
  createSlice,
  original,
  type EntityState,
  type PayloadAction,
} from '@reduxjs/toolkit';
import { isToday } from 'date-fns';
import { shallowEqual, useSelector } from 'react-redux';

import type { DayPrediction, MealScore } from '~/domain/meal/meal-score';
import type { ParticipantEvent } from '~/domain/test-programme/participant-events';
import { getLocalDateFromDate, newDateWithArgs } from '~/utils/dates';

import type { UserProfileState } from './user-profile';

export type JournalMealScore = MealScore & { id: string };

export interface AddMealToFavouritesHint {
  step: 'showHintModal' | 'peekSwipeActions';
  mealId: string;
}

export interface JournalState {
  /** The day in view, as a local date. It stays the same day if the phone's time zone changes. */
  viewingDate: string;
  /** Predictions by `dayScoreKey`. `null` if a day was requested but has no prediction. */
  dayScores: Record<string, DayPrediction | null>;
  /** Scores by meal id. */
  mealScores: EntityState<JournalMealScore, string>;
  /** Newest first. */
  participantEvents: EntityState<ParticipantEvent, string>;
  /**
   * Whether the events have been loaded on this phone. Until then, an empty list doesn't mean that there are
   * none.
   */
  areParticipantEventsKnown: boolean;
  hasViewedLogTypicalDiet: boolean;
  openMealPicker: boolean;
  fastingWarningModalTime: string | null;
  calibrationWarningModalTime: string | null;
  /**
   * A day in the week to which the member has turned the week strip. If missing, the strip shows the day in
   * view.
   */
  journalDate?: string;
  userHasViewedOnboardingTooltip: boolean;
  addMealToFavouritesHintState?: AddMealToFavouritesHint;
  addMealToFavouritesHintShownCount?: number;
}

export const mealScoresAdapter = createEntityAdapter<JournalMealScore>({
  sortComparer: (one, other) => one.id.localeCompare(other.id),
});

export const participantEventAdapter = createEntityAdapter<ParticipantEvent>({
  // The timestamps have the same format, so they can be compared as texts. This is faster than comparing
  // dates, and a member has thousands of events.
  sortComparer: (one, other) =>
    Number(one.created_at < other.created_at) - Number(one.created_at > other.created_at),
});

/** Returns the local date as a key: 4 March gives "2025-03-04" in every time zone. */
export const dayScoreKey = getLocalDateFromDate;

// A function, because today's date may have changed when the state is reset after a logout.
const initialState = (): JournalState => ({
  viewingDate: getLocalDateFromDate(new Date()),
  dayScores: {},
  mealScores: mealScoresAdapter.getInitialState(),
  participantEvents: participantEventAdapter.getInitialState(),
  areParticipantEventsKnown: false,
  hasViewedLogTypicalDiet: false,
  openMealPicker: false,
  fastingWarningModalTime: null,
  calibrationWarningModalTime: null,
  userHasViewedOnboardingTooltip: false,
});

interface DayWithPrediction {
  date: Date;
  prediction: DayPrediction | null;
}

function isReadableDate(text: string): boolean {
  try {
    newDateWithArgs(text);
    return true;
  } catch {
    return false;
  }
}

export const journalSlice = createSlice({
  name: 'journal',
  initialState,
  reducers: {
    updateViewingDate(state, { payload }: PayloadAction<Date>) {
      state.viewingDate = getLocalDateFromDate(payload);
      delete state.journalDate;
    },
    saveDayPrediction(state, { payload }: PayloadAction<DayWithPrediction>) {
      state.dayScores[dayScoreKey(payload.date)] = payload.prediction;
    },
    addToDayScores(state, { payload }: PayloadAction<DayWithPrediction[]>) {
      for (const { date, prediction } of payload) state.dayScores[dayScoreKey(date)] = prediction;
    },
    clearInvalidDayScores({ dayScores }) {
      for (const key of Object.keys(dayScores)) if (!isReadableDate(key)) delete dayScores[key];
    },
    setJournalMealScores(state, { payload }: PayloadAction<JournalMealScore>) {
      mealScoresAdapter.setOne(state.mealScores, payload);
    },
    removeJournalMealScoresForId(state, { payload }: PayloadAction<string>) {
      mealScoresAdapter.removeOne(state.mealScores, payload);
    },
    removeAllJournalMealScores(state) {
      mealScoresAdapter.removeAll(state.mealScores);
    },
    setAllParticipantEvents(state, { payload }: PayloadAction<ParticipantEvent[]>) {
      state.areParticipantEventsKnown = true;
      const { ids, entities } = original(state.participantEvents)!;
      // The app loads all events again at each start, often thousands. If they are unchanged, nothing has to
      // update.
      if (payload.length === ids.length && payload.every((event) => shallowEqual(entities[event.id], event)))
        return;
      participantEventAdapter.setAll(state.participantEvents, payload);
    },
    setParticipantEvents(state, { payload }: PayloadAction<ParticipantEvent[]>) {
      participantEventAdapter.setMany(state.participantEvents, payload);
    },
    removeParticipantEvent(state, { payload }: PayloadAction<string>) {
      participantEventAdapter.removeOne(state.participantEvents, payload);
    },
    setHasViewedLogTypicalDiet(state) {
      state.hasViewedLogTypicalDiet = true;
    },
    setOpenMealPickerModal(state, { payload }: PayloadAction<boolean>) {
      state.openMealPicker = payload;
    },
    setFastingWarningModalTime(state, { payload }: PayloadAction<string | null>) {
      state.fastingWarningModalTime = payload;
    },
    setCalibrationWarningModalTime(state, { payload }: PayloadAction<string | null>) {
      state.calibrationWarningModalTime = payload;
    },
    setAddMealToFavouritesHintState(state, { payload }: PayloadAction<AddMealToFavouritesHint | undefined>) {
      state.addMealToFavouritesHintState = payload;
    },
    incrementAddMealToFavouritesHintShownCount(state) {
      state.addMealToFavouritesHintShownCount = (state.addMealToFavouritesHintShownCount ?? 0) + 1;
    },
    setUserHasViewedOnboardingTooltip(state) {
      state.userHasViewedOnboardingTooltip = true;
    },
    journalDateSelected(state, { payload }: PayloadAction<Date | string>) {
      state.journalDate = getLocalDateFromDate(newDateWithArgs(payload));
    },
  },
});

export const {
  updateViewingDate,
  saveDayPrediction,
  addToDayScores,
  clearInvalidDayScores,
  setJournalMealScores,
  removeJournalMealScoresForId,
  removeAllJournalMealScores,
  setAllParticipantEvents,
  setParticipantEvents,
  removeParticipantEvent,
  setHasViewedLogTypicalDiet,
  setOpenMealPickerModal,
  setFastingWarningModalTime,
  setCalibrationWarningModalTime,
  setAddMealToFavouritesHintState,
  incrementAddMealToFavouritesHintShownCount,
  setUserHasViewedOnboardingTooltip,
  journalDateSelected,
} = journalSlice.actions;

interface Holder {
  journal: JournalState;
}

interface DayScoreHolder {
  userProfile: UserProfileState;
}

export const MealScoresSelectors = mealScoresAdapter.getSelectors(
  (state: Holder) => state.journal.mealScores,
);
export const ParticipantEventSelectors = participantEventAdapter.getSelectors(
  (state: Holder) => state.journal.participantEvents,
);

/** Creates a selector for the start of a day in the phone's current time zone. */
const createDaySelector = (selectDay: (state: Holder) => string) =>
  createSelector([(state: Holder) => newDateWithArgs(selectDay(state)).getTime()], (time) => new Date(time));

export const selectJournalViewingDate = createDaySelector(({ journal }) => journal.viewingDate);

export const selectIsJournalViewingDateToday = (state: Holder) => isToday(selectJournalViewingDate(state));

export const useJournalViewingDateAsDate = () => useSelector(selectJournalViewingDate);

/** Returns `undefined` for a day that was never requested, and `null` for a day without a prediction. */
export const selectDayPredictionByDate = (state: Holder, date: Date) =>
  state.journal.dayScores[dayScoreKey(date)];

export const selectDayPredictionForViewingDate = (state: Holder) =>
  selectDayPredictionByDate(state, selectJournalViewingDate(state)) ?? null;

export const selectDayScoreByDate = (state: DayScoreHolder, date: Date) =>
  state.userProfile.kivScore[dayScoreKey(date)]?.day_score ?? undefined;

export const selectDayScoreForViewingDate = (state: Holder & DayScoreHolder) =>
  selectDayScoreByDate(state, selectJournalViewingDate(state));

export const selectMealScores = createSelector(
  [MealScoresSelectors.selectEntities, (_state: Holder, meals: readonly { id: string }[]) => meals],
  (scores, meals) => meals.map(({ id }) => scores[id]).filter((score) => score !== undefined),
);

export const selectJournalDateAsDate = createDaySelector(
  ({ journal }) => journal.journalDate ?? journal.viewingDate,
);

const asDate = (text: string | null) => (text === null ? null : newDateWithArgs(text));

export const fastingWarningAsDate = createSelector(
  [(state: Holder) => state.journal.fastingWarningModalTime],
  asDate,
);
export const calibrationWarningAsDate = createSelector(
  [(state: Holder) => state.journal.calibrationWarningModalTime],
  asDate,
);
