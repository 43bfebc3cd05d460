import { createAsyncThunk } from '@reduxjs/toolkit';
import { eachDayOfInterval, endOfWeek, isSameDay, startOfWeek } from 'date-fns';

import { mealContainsKivFood } from '~/domain/set-meals/logged-set-meals';
import { createServiceThunk } from '~/services/base/create-service-thunk';
import { dispatchQuery } from '~/services/base/dispatch-endpoint';
import { apiTagTypes } from '~/services/monolith/client';
import { getExistingMealScoreByMealId } from '~/services/monolith/food-requests';
import { scoringApi } from '~/services/scoring/client';
import { scoringEndpoints } from '~/services/scoring/endpoints';
import type { AuthState } from '~/store/slices/auth';
import {
  addToDayScores,
  saveDayPrediction,
  selectDayPredictionByDate,
  selectJournalViewingDate,
  setJournalMealScores,
  type JournalState,
} from '~/store/slices/journal';
import { getLocalDateFromDate } from '~/utils/dates';

import { journalApi } from './endpoints';

interface State {
  auth: AuthState;
  journal: JournalState;
}

const createJournalThunk = createAsyncThunk.withTypes<{ state: State }>();

const { getMealsForDate, getPredictionForDay } = journalApi.endpoints;

/** Whether the member's blood results are ready. Days only get scores after that. */
const areScoresAllowed = ({ auth: { initialTestResultsDates: dates } }: State): boolean =>
  Boolean(dates.bloodFatShippedAt && dates.bloodSugarShippedAt);

interface DayArgument {
  date: Date;
  fetchScores?: boolean;
}

/**
 * Loads the meals of a day and the prediction of its score. Keeps the known prediction if a request fails.
 */
export const getJournalData = createJournalThunk(
  'journal/fetchJournalData',
  async ({ date, fetchScores = true }: DayArgument, { dispatch, getState }): Promise<boolean> => {
    if (!selectDayPredictionByDate(getState(), date)) dispatch(saveDayPrediction({ date, prediction: null }));
    try {
      const meals = await dispatchQuery(dispatch, getMealsForDate.initiate(date, { forceRefetch: true }));
      if (!fetchScores || !areScoresAllowed(getState())) return false;
      const counted = meals.filter((meal) => !mealContainsKivFood(meal) && isSameDay(meal.start_at, date));
      if (counted.length === 0) {
        dispatch(saveDayPrediction({ date, prediction: null }));
        return true;
      }
      const question = { date, meals: counted, alwaysShowFatWarning: true };
      const prediction = await dispatchQuery(dispatch, getPredictionForDay.initiate(question));
      dispatch(saveDayPrediction({ date, prediction }));
      dispatch(scoringApi.util.invalidateTags(['score-ffq']));
      return true;
    } catch {
      return false;
    }
  },
);

export const addDayToDayScores = createJournalThunk(
  'journal/addDayToDayScores',
  async ({ date, fetchScores = false }: DayArgument, { dispatch, getState }) => {
    const save = (prediction: Parameters<typeof addToDayScores>[0][number]['prediction']) =>
      dispatch(addToDayScores([{ date, prediction }]));
    if (!selectDayPredictionByDate(getState(), date)) save(null);
    try {
      const meals = await dispatchQuery(dispatch, getMealsForDate.initiate(date));
      // Keeps the known score if no new one is wanted, or if the member has no results yet.
      if (!fetchScores || !areScoresAllowed(getState())) return;
      const question = { date, meals, alwaysShowFatWarning: true };
      save(meals.length > 0 ? await dispatchQuery(dispatch, getPredictionForDay.initiate(question)) : null);
    } catch {
      // If a request fails, the day keeps its score.
    }
  },
);

export const addWeekToDayScores = createJournalThunk(
  'journal/addWeekToDayScores',
  ({ date, fetchScores }: DayArgument, { dispatch }) => {
    const week = eachDayOfInterval({ start: startOfWeek(date), end: endOfWeek(date) });
    for (const day of week) void dispatch(addDayToDayScores({ date: day, fetchScores }));
  },
);

export const refreshViewingDayJournalData = createJournalThunk(
  'journal/refreshViewingDayJournalData',
  async (_: void, { dispatch, getState }): Promise<boolean> => {
    const date = selectJournalViewingDate(getState());
    const journalData = await dispatch(getJournalData({ date }));
    if (areScoresAllowed(getState())) {
      const day = getLocalDateFromDate(date);
      const { dayScoreSeries } = scoringEndpoints.endpoints;
      const fresh = dayScoreSeries.initiate(
        { startDate: day, endDate: day },
        { forceRefetch: true, subscribe: false },
      );
      await dispatchQuery(dispatch, fresh);
    }
    return getJournalData.fulfilled.match(journalData);
  },
);

/** Reloads the diary on all screens. Another phone may have added, changed or deleted meals. */
export const refreshDiary = createJournalThunk(
  'journal/refreshDiary',
  async (_: void, { dispatch, getState }) => {
    dispatch(journalApi.util.invalidateTags([apiTagTypes.mealsForDate, apiTagTypes.recentMeals]));
    dispatch(scoringApi.util.invalidateTags(['day-score']));
    await dispatch(getJournalData({ date: selectJournalViewingDate(getState()) }));
  },
);

export const getScoresByExistingMealId = createServiceThunk(
  'journal/scoreMeal',
  async (mealId: string, { dispatch }) => {
    const score = await getExistingMealScoreByMealId(dispatch, mealId);
    dispatch(setJournalMealScores({ ...score, id: mealId }));
    return score;
  },
);
