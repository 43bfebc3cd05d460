import { waitFor } from '@testing-library/react';
import { addDays, endOfWeek, startOfDay, startOfWeek } from 'date-fns';
import { startBackend } from 'test/backend';

import { Meal } from '~/domain/meal/meal';
import type { MealSubmission } from '~/domain/meal/meal-submission';
import { Unit } from '~/domain/meal/unit';
import { dispatchMutation, dispatchQuery } from '~/services/base/dispatch-endpoint';
import { deleteSurely } from '~/services/base/fetch-error';
import { scoringEndpoints } from '~/services/scoring/endpoints';
import { setInitialTestResultsDates } from '~/store/slices/auth';
import {
  dayScoreKey,
  saveDayPrediction,
  selectDayPredictionByDate,
  updateViewingDate,
} from '~/store/slices/journal';
import { getLocalDateFromDate } from '~/utils/dates';
import { getTimeZone } from '~/utils/time-zone';

import { toDayPredictionRequest } from './day-prediction';
import { journalApi } from './endpoints';
import {
  addDayToDayScores,
  addWeekToDayScores,
  getJournalData,
  getScoresByExistingMealId,
  refreshViewingDayJournalData,
} from './journal-thunks';
import type { ServerMeal } from './types';

const { endpoints } = journalApi;

const today = startOfDay(new Date());
const noon = (date: Date) => new Date(date.getTime() + 12 * 3600 * 1000).toISOString();

function submission(id: string, foodId: string, date = today) {
  const serving = { id: `${id}-1`, food: { id: foodId, name: foodId }, quantity: '300', unit: Unit.grams };
  const dishes = [{ id: `${id}-dish`, name: foodId, servings: [serving] }];
  return new Meal({
    id,
    meal_type: 'lunch',
    start_at: noon(date),
    start_at_tz: getTimeZone(),
    dishes,
  }).prepareToSubmit();
}

async function startWithResults() {
  const backend = await startBackend('fiona');
  const shipped = { bloodFatShippedAt: '2025-01-01', bloodSugarShippedAt: '2025-01-01' };
  backend.store.dispatch(setInitialTestResultsDates(shipped));
  const predictionOf = (date: Date) => selectDayPredictionByDate(backend.store.getState(), date);
  const submit = (meal: MealSubmission) =>
    dispatchMutation(backend.store.dispatch, endpoints.submitMeal.initiate(meal));
  return { ...backend, predictionOf, submit };
}

it('shows every change of a meal in all lists that contain it', async () => {
  const { store, submit, log } = await startWithResults();
  const { dispatch } = store;
  const tomorrow = addDays(today, 1);
  const days = { startDate: getLocalDateFromDate(today), endDate: getLocalDateFromDate(tomorrow) };
  const lists = [today, tomorrow].map((date) => dispatch(endpoints.getMealsForDate.initiate(date)));
  const recent = dispatch(endpoints.getRecentMeals.initiate({ limit: 1 }));
  const { dayScoreSeries, readinessScore } = scoringEndpoints.endpoints;
  const scores = dispatch(dayScoreSeries.initiate(days));
  const dayOfToday = { startDate: today.toISOString(), endDate: tomorrow.toISOString() };
  const readiness = dispatch(readinessScore.initiate(dayOfToday));
  await Promise.all([...lists, recent, scores, readiness]);

  const shown = () => {
    const state = store.getState();
    const idsOn = (date: Date) =>
      endpoints.getMealsForDate
        .select(date)(state)
        .data?.map(({ id }) => id);
    const { data: page } = endpoints.getRecentMeals.select({ limit: 1 })(state);
    const { data: series } = dayScoreSeries.select(days)(state);
    const scored = series?.map(({ day_score }) => day_score !== null);
    return {
      today: idsOn(today),
      tomorrow: idsOn(tomorrow),
      recent: page?.results[0]?.id,
      scored,
      explained: readinessScore.select(dayOfToday)(state).data?.meals.length,
    };
  };
  const before = shown();

  await submit(submission('meal-1', 'kale'));
  await submit(submission('meal-1', 'kale'));
  const logged = { today: ['meal-1'], tomorrow: [], recent: 'meal-1', scored: [true, false], explained: 1 };
  await waitFor(() => expect(shown()).toEqual(logged));

  await dispatchMutation(dispatch, endpoints.updateMeal.initiate(submission('meal-1', 'kale', tomorrow)));
  const moved = { today: [], tomorrow: ['meal-1'], recent: 'meal-1', scored: [false, true], explained: 0 };
  await waitFor(() => expect(shown()).toEqual(moved));

  await dispatchMutation(dispatch, endpoints.deleteMeal.initiate({ id: 'meal-1', start_at: noon(tomorrow) }));
  await waitFor(() => expect(shown()).toEqual(before));
  expect(log).toEqual([]);
});

it('shows a meal that was logged, moved or deleted, even if the day can’t reload', async () => {
  const { store, submit, control } = await startWithResults();
  const { dispatch } = store;
  const tomorrow = addDays(today, 1);
  await Promise.all([today, tomorrow].map((date) => dispatch(endpoints.getMealsForDate.initiate(date))));
  await submit(submission('late', 'kale'));
  const { fetch } = globalThis;
  globalThis.fetch = (input, init) =>
    (input as Request).method === 'GET' ? new Promise(() => undefined) : fetch(input, init);
  const shown = () =>
    [today, tomorrow].map((date) =>
      endpoints.getMealsForDate
        .select(date)(store.getState())
        .data?.map(({ id }) => id),
    );

  await submit({ ...submission('early', 'kale'), start_at: today.toISOString() });
  await waitFor(() => expect(shown()).toEqual([['early', 'late'], []]));
  await dispatchMutation(dispatch, endpoints.updateMeal.initiate(submission('early', 'kale', tomorrow)));
  await waitFor(() => expect(shown()).toEqual([['late'], ['early']]));
  await dispatchMutation(dispatch, endpoints.deleteMeal.initiate({ id: 'late', start_at: noon(today) }));
  await waitFor(() => expect(shown()).toEqual([[], ['early']]));
  // The response to the first attempt is lost, and the second attempt gets "not found".
  await control({ fault: 'lost-answer', path: 'meals/early', times: 1 });
  const deletion = () => endpoints.deleteMeal.initiate({ id: 'early', start_at: noon(tomorrow) });
  await deleteSurely(() => dispatchMutation(dispatch, deletion()));
  await waitFor(() => expect(shown()).toEqual([[], []]));
});

it('predicts the score of a day again after each meal, and keeps it while the backend is offline', async () => {
  const { store, submit, control, predictionOf } = await startWithResults();
  await submit(submission('crisps', 'crisps'));
  expect((await store.dispatch(getJournalData({ date: today }))).payload).toBe(true);
  const fatty = predictionOf(today);
  expect(fatty?.fat_threshold?.threshold_exceedances).toEqual([{ meal_id: 'crisps' }]);
  await submit(submission('kale', 'kale'));
  store.dispatch(updateViewingDate(today));
  expect((await store.dispatch(refreshViewingDayJournalData())).payload).toBe(true);
  const better = predictionOf(today);
  expect(better?.score).toBeGreaterThan(fatty!.score!);
  const kept = () => store.getState().userProfile.kivScore[dayScoreKey(today)]?.day_score;
  await waitFor(() => expect(kept()).toBe(better?.score));
  await store.dispatch(addDayToDayScores({ date: today }));
  expect(predictionOf(today)).toEqual(better);

  const mealScore = await store.dispatch(getScoresByExistingMealId('kale')).unwrap();
  expect(store.getState().journal.mealScores.entities.kale?.score).toBe(mealScore.score);

  const known = { date: addDays(today, -3), prediction: { score: 50 } };
  store.dispatch(saveDayPrediction(known));
  await control({ fault: 'offline' });
  expect((await store.dispatch(getJournalData({ date: today }))).payload).toBe(false);
  await store.dispatch(addDayToDayScores({ date: known.date, fetchScores: true }));
  expect([predictionOf(today), predictionOf(known.date)]).toEqual([better, known.prediction]);
  await expect(store.dispatch(getScoresByExistingMealId('crisps')).unwrap()).rejects.toMatch('Network error');
});

it('leaves set meals out of the prediction, and predicts nothing before the results are ready', async () => {
  const { store, submit, predictionOf } = await startWithResults();
  await submit(submission('muffin', 'test-muffin'));
  expect((await store.dispatch(getJournalData({ date: today }))).payload).toBe(true);
  expect(predictionOf(today)).toBeNull();
  const { results } = await dispatchQuery(store.dispatch, endpoints.getRecentMeals.initiate({}));
  expect(results.map(({ id }) => id)).not.toContain('muffin');

  store.dispatch(setInitialTestResultsDates({ bloodFatShippedAt: '2025-01-01' }));
  expect((await store.dispatch(getJournalData({ date: addDays(today, -1) }))).payload).toBe(false);
  expect(predictionOf(addDays(today, -1))).toBeNull();
});

it('adds all seven days of the week', async () => {
  const { store } = await startWithResults();
  await store.dispatch(addWeekToDayScores({ date: today }));
  const week = [startOfWeek(today), endOfWeek(today)].map(dayScoreKey);
  const known = Object.keys(store.getState().journal.dayScores).sort();
  expect([known.length, known[0], known.at(-1)]).toEqual([7, ...week]);
});

it('counts a dish as eaten completely if more was eaten than there was', () => {
  const dish = (serves: string, serves_eaten?: string) => ({
    id: serves,
    serves,
    serves_eaten,
    servings: [],
  });
  const meals = [{ dishes: [dish('2', '3'), dish('4')] }] as unknown as ServerMeal[];
  expect(toDayPredictionRequest({ date: new Date(2024, 2, 5), meals })).toMatchObject({
    id: '2024-3-5',
    meals: [
      {
        dishes: [
          { serves: 1, serves_eaten: 1 },
          { serves: 4, serves_eaten: 1 },
        ],
      },
    ],
  });
});
