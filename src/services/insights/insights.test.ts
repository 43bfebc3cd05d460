import { addDays, startOfWeek } from 'date-fns';
import { startBackend } from 'test/backend';

import { findBand } from '~/domain/scores/bands';
import { journalApi } from '~/services/journal/endpoints';
import { getLocalDateFromDate } from '~/utils/dates';

import { insightsEndpoints } from './endpoints';
import type { Advice } from './types';

const {
  confirmCheckin,
  getAdvice,
  getCheckin,
  getCheckinTargetScore,
  updateCheckinSuggestionCompletedStatus: mark,
} = insightsEndpoints.endpoints;

test('a check-in reloads when it is confirmed, but not when a suggestion is marked', async () => {
  const { store, log } = await startBackend('rosa');
  const today = { validOn: getLocalDateFromDate(new Date()) };
  const shown = () => getCheckin.select(today)(store.getState()).data;
  const target = () => getCheckinTargetScore.select(today)(store.getState()).data?.target_score;
  await store.dispatch(getCheckin.initiate(today));
  await store.dispatch(getCheckinTargetScore.initiate(today));
  const before = shown();
  const [done, open] = before!.previousCommittedSuggestions!;
  expect([done?.completed, open?.completed, before?.completed, target()]).toEqual([true, false, false, null]);

  await store.dispatch(mark.initiate({ id: open!.id, completed: true })).unwrap();
  await store.dispatch(mark.initiate({ id: done!.id, completed: false })).unwrap();
  await Promise.all(store.dispatch(insightsEndpoints.util.getRunningQueriesThunk()));
  expect(shown()).toBe(before);

  const { currentCheckinId: id, currentSuggestions = [] } = before!;
  const committedActions = currentSuggestions.slice(0, 2).map((one) => one.id);
  await store.dispatch(confirmCheckin.initiate({ id, committedActions, targetScore: 74 })).unwrap();
  await Promise.all(store.dispatch(insightsEndpoints.util.getRunningQueriesThunk()));
  expect(shown()).toMatchObject({ completed: true, checkinsCompletedCount: 2 });
  expect(shown()?.currentSuggestions?.filter(({ commitment }) => commitment === 'COMMITTED')).toHaveLength(2);
  expect(shown()?.previousCommittedSuggestions?.map(({ completed }) => completed)).toEqual([false, true]);
  expect(target()).toBe(74);
  expect(log).toEqual([]);
});

test('the advice for a week is based on its meals', async () => {
  const { store } = await startBackend('rosa');
  const adviceFrom = (sunday: Date) => {
    const week = { from: getLocalDateFromDate(sunday), to: getLocalDateFromDate(addDays(sunday, 6)) };
    return store.dispatch(getAdvice.initiate(week, { forceRefetch: true })).unwrap();
  };
  const lastSunday = addDays(startOfWeek(new Date()), -7);
  const advice = await adviceFrom(lastSunday);
  expect(advice.map(({ type }) => type)).toContain('PLANT');
  const [processed] = advice.filter(({ type }) => type === 'UPF');
  const percents = processed!.sources.map((source) => source.impact_contribution);
  const whole = percents.reduce((sum, percent) => sum + percent, 0);
  expect(whole).toBeCloseTo(100 * processed!.insight_breakdown.actual_value);
  expect(processed!.daily_breakdown).toHaveLength(7);
  // The app colours the ring for the week's plants by the band of the last day.
  const plants = advice.find(({ type }) => type === 'PLANT')!;
  const { actual_value, bands } = plants.insight_breakdown;
  const lastBand = plants.daily_breakdown.findLast(({ type }) => type)?.type;
  expect(lastBand).toBe(findBand(actual_value, bands)?.type);
  const windowIn = (week: Advice[]) => week.find(({ type }) => type === 'EATING_WINDOW')?.insight_breakdown;
  expect(windowIn(advice)?.actual_value).toBeCloseTo(10.75);

  const { getMealsForDate, deleteMeal } = journalApi.endpoints;
  const monday = await store.dispatch(getMealsForDate.initiate(addDays(lastSunday, 1))).unwrap();
  for (const meal of monday.slice(1)) await store.dispatch(deleteMeal.initiate(meal)).unwrap();
  // A day with one meal has no eating window, so the average stays the same.
  expect(windowIn(await adviceFrom(lastSunday))?.actual_value).toBeCloseTo(10.75);
  expect(await adviceFrom(addDays(lastSunday, -70))).toEqual([]);
});
