import { act, waitFor } from '@testing-library/react';
import { startBackend } from 'test/backend';
import { openScreen } from 'test/open-screen';

import type { PlainMeal } from '~/domain/meal/meal';
import type { MealSubmission } from '~/domain/meal/meal-submission';
import { dispatchQuery } from '~/services/base/dispatch-endpoint';
import { journalApi } from '~/services/journal/endpoints';
import { changeSavedMeal } from '~/shared/meal-logging/change-saved-meal';
import { selectNotifications, selectUnsavedWork } from '~/store/slices/notifications';
import { selectUnansweredMeals } from '~/store/slices/outbox';
import { createStore } from '~/store/store';

import { UnconfirmedMeals } from './UnconfirmedMeals';

const { deleteMeal, getMeal, getMealsForDate, submitMeal, updateMeal } = journalApi.endpoints;

const start = { start_at: new Date().toISOString(), start_at_tz: 'UTC' };
const snack = { ...start, id: 'snack', meal_type: 'Snack', dishes: [] } as unknown as MealSubmission;

test.each([
  ['a meal', 'was being sent', 'is offered for another try if it hasn’t arrived', false],
  ['a meal', 'was being sent', 'appears once if it has arrived', true],
  ['a meal', 'had failed to send', 'is offered for another try', false],
  ['a resubmitted meal', 'had failed to send', 'is offered for another try', false],
  ['a change', 'was being sent', 'is offered for another try if it hasn’t arrived', false],
  ['a change', 'was being sent', 'isn’t offered again if it has arrived', true],
])('%s that %s when the app was closed %s', async (what, then, _, hasArrived) => {
  const { store } = await startBackend('rosa');
  const isChange = what === 'a change';
  const saved = what === 'a meal' ? undefined : await store.dispatch(submitMeal.initiate(snack)).unwrap();
  if (saved) await waitFor(() => expect(getMeal.select('snack')(store.getState()).data).toBeDefined());
  const answer = globalThis.fetch;
  const sent = Promise.withResolvers<void>();
  globalThis.fetch = async (...request) => {
    if (hasArrived) await answer(...request);
    sent.resolve();
    return then === 'had failed to send'
      ? Promise.reject(new TypeError('No network'))
      : new Promise(() => undefined);
  };
  const dinner = { ...snack, meal_type: 'Dinner' as const };
  const sending = store.dispatch(
    isChange
      ? updateMeal.initiate({ ...dinner, updated_at: saved?.updated_at })
      : submitMeal.initiate(dinner),
  );
  await (then === 'had failed to send' ? sending : sent.promise);

  globalThis.fetch = answer;
  const next = createStore({ outbox: store.getState().outbox });
  const meals = selectUnansweredMeals(next.getState());
  const Screen = () => <UnconfirmedMeals meals={meals} />;
  await openScreen({ store: next, name: 'HomeTabs', screen: Screen });
  if (!hasArrived) {
    await waitFor(() => expect(selectUnsavedWork(next.getState())).toBeDefined());
    act(() => selectUnsavedWork(next.getState())?.message.actions?.[0]?.action?.());
    const told = isChange || saved ? 'Dinner updated' : 'Meal logged';
    await waitFor(() => expect(selectNotifications(next.getState())?.message.body).toBe(told));
  }
  await waitFor(() => expect(next.getState().outbox).toEqual({}));
  expect(selectUnsavedWork(next.getState())).toBeUndefined();
  const request = jest.spyOn(globalThis, 'fetch');
  await act(async () => void window.dispatchEvent(new Event('online')));
  expect(request).not.toHaveBeenCalled();
  const today = getMealsForDate.initiate(new Date(), { forceRefetch: true });
  const stored = await act(() => dispatchQuery(next.dispatch, today));
  expect(stored.filter(({ id }) => id === 'snack')).toMatchObject([{ meal_type: 'Dinner' }]);
});

test("a meal that two phones have changed isn't offered for another try, and neither is a deleted one", async () => {
  const { store } = await startBackend('rosa');
  const { dispatch, getState } = store;
  const saved = await dispatch(submitMeal.initiate(snack)).unwrap();
  await dispatch(
    updateMeal.initiate({ ...snack, meal_type: 'Dinner', updated_at: saved.updated_at }),
  ).unwrap();
  const before = saved as unknown as PlainMeal;
  await dispatch(changeSavedMeal({ before, after: { ...before, name: 'Nuts' } }));
  await waitFor(() => expect(getState().outbox).toEqual({}));

  const answer = globalThis.fetch;
  globalThis.fetch = () => Promise.reject(new TypeError('No network'));
  await dispatch(updateMeal.initiate(snack));
  globalThis.fetch = answer;
  expect(selectUnansweredMeals(getState())).toHaveLength(1);
  await dispatch(deleteMeal.initiate(saved));
  await waitFor(() => expect(getState().outbox).toEqual({}));
});
