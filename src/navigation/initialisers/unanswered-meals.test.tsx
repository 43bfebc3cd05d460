import { act, waitFor } from '@testing-library/react';
import { startBackend } from 'test/backend';
import { openScreen } from 'test/open-screen';

import type { MealSubmission } from '~/domain/meal/meal-submission';
import { dispatchQuery } from '~/services/base/dispatch-endpoint';
import { journalApi } from '~/services/journal/endpoints';
import { selectUnsavedWork } from '~/store/slices/notifications';
import { selectUnansweredMeals } from '~/store/slices/outbox';
import { createStore } from '~/store/store';

import { UnansweredMeals } from './UnansweredMeals';

const { getMealsForDate, submitMeal, updateMeal } = journalApi.endpoints;

const start = { start_at: new Date().toISOString(), start_at_tz: 'UTC' };
const snack = { ...start, id: 'snack', meal_type: 'Snack', dishes: [] } as unknown as MealSubmission;

test.each([
  ['a meal', 'is offered once more where it never arrived', false],
  ['a meal', 'is there once where it has arrived', true],
  ['a change', 'is offered once more where it never arrived', false],
  ['a change', 'is left alone where it has arrived', true],
])('%s that was on its way when the app was closed %s', async (what, _, hasArrived) => {
  const { store } = await startBackend('rosa');
  const isChange = what === 'a change';
  const saved = isChange ? await store.dispatch(submitMeal.initiate(snack)).unwrap() : undefined;
  const answer = globalThis.fetch;
  const sent = Promise.withResolvers<void>();
  globalThis.fetch = async (...request) => {
    if (hasArrived) await answer(...request);
    sent.resolve();
    return new Promise(() => undefined);
  };
  const dinner = { ...snack, meal_type: 'Dinner' as const, updated_at: saved?.updated_at };
  void store.dispatch(isChange ? updateMeal.initiate(dinner) : submitMeal.initiate(dinner));
  await sent.promise;

  globalThis.fetch = answer;
  const next = createStore({ outbox: store.getState().outbox });
  const meals = selectUnansweredMeals(next.getState());
  const Screen = () => <UnansweredMeals meals={meals} />;
  await openScreen({ store: next, name: 'HomeTabs', screen: Screen });
  if (!hasArrived) {
    await waitFor(() => expect(selectUnsavedWork(next.getState())).toBeDefined());
    act(() => selectUnsavedWork(next.getState())?.message.actions?.[0]?.action?.());
  }
  await waitFor(() => expect(next.getState().outbox).toEqual({}));
  expect(selectUnsavedWork(next.getState())).toBeUndefined();
  const today = getMealsForDate.initiate(new Date(), { forceRefetch: true });
  const stored = await act(() => dispatchQuery(next.dispatch, today));
  expect(stored.filter(({ id }) => id === 'snack')).toMatchObject([{ meal_type: 'Dinner' }]);
});
