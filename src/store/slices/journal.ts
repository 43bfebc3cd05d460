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
  /** A local date: it stays the same day when the phone gets to another time zone. */
  viewingDate: string;
  /** By `dayScoreKey`. Null for a day that was asked for and has no prediction. */
  dayScores: Record<string, DayPrediction | null>;
  /** By the meal's id. */
  mealScores: EntityState<JournalMealScore, string>;
  /** Newest first. */
  participantEvents: EntityState<ParticipantEvent, string>;
  /** They have been loaded on this phone: until then an empty list doesn't say that nothing was done. */
  areParticipantEventsKnown: boolean;
  hasViewedLogTypicalDiet: boolean;
  openMealPicker: boolean;
  fastingWarningModalTime: string | null;
  calibrationWarningModalTime: string | null;
  /** A day of the week that the member has turned the week strip to. Without one it shows the day in view. */
  journalDate?: string;
  userHasViewedOnboardingTooltip: boolean;
  addMealToFavouritesHintState?: AddMealToFavouritesHint;
  addMealToFavouritesHintShownCount?: number;
}

export const mealScoresAdapter = createEntityAdapter<JournalMealScore>({
  sortComparer: (one, other) => one.id.localeCompare(other.id),
});

export const participantEventAdapter = createEntityAdapter<ParticipantEvent>({
  // Moments in one and the same format: comparing them letter by letter is enough, and a member has thousands.
  sortComparer: (one, other) =>
    Number(one.created_at < other.created_at) - Number(one.created_at > other.created_at),
});

/** Days are local ones: the key of 4 March is "2025-03-04" wherever the phone is. */
export const dayScoreKey = getLocalDateFromDate;

// Made anew after each log-out, as "today" may have moved on.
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
      // Each start reads them all again, and a member has thousands.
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

/** Where the phone is now, that day begins at a moment of its own. */
const createDaySelector = (selectDay: (state: Holder) => string) =>
  createSelector([(state: Holder) => newDateWithArgs(selectDay(state)).getTime()], (time) => new Date(time));

export const selectJournalViewingDate = createDaySelector(({ journal }) => journal.viewingDate);

export const selectIsJournalViewingDateToday = (state: Holder) => isToday(selectJournalViewingDate(state));

export const useJournalViewingDateAsDate = () => useSelector(selectJournalViewingDate);

/** Absent for a day that was never asked for. */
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
