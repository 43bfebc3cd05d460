import { renderHook, waitFor } from '@testing-library/react';
import { retryFailed } from 'design-system/base/second-chance';
import type { ReactNode } from 'react';
import { Provider } from 'react-redux';
import { startBackend } from 'test/backend';

import { Meal } from '~/domain/meal/meal';
import { dispatchMutation, dispatchQuery } from '~/services/base/dispatch-endpoint';
import { journalApi } from '~/services/journal/endpoints';
import { reloadTestingHistory } from '~/shared/member/reload-testing-history';
import { createStore } from '~/store/store';

import { useExistingMealScores } from './use-existing-meal-scores';

const { getRecentMeals, updateMeal } = journalApi.endpoints;

async function start() {
  const { store, control } = await startBackend('rosa');
  await reloadTestingHistory(store.dispatch);
  const readMeal = async () => {
    const request = getRecentMeals.initiate({ limit: 1 }, { forceRefetch: true });
    return (await dispatchQuery(store.dispatch, request)).results[0]!;
  };
  const wrapper = ({ children }: { children: ReactNode }) => <Provider store={store}>{children}</Provider>;
  const show = async () =>
    renderHook(({ meal }) => useExistingMealScores(meal), {
      wrapper,
      initialProps: { meal: await readMeal() },
    });
  return { control, readMeal, show };
}

test('a score that couldn’t be loaded is requested again', async () => {
  const { control, show } = await start();
  await control({ fault: '500', path: 'existing-meal', times: 1 });
  const { result } = await show();
  await waitFor(() => {
    retryFailed();
    expect(result.current?.score).toEqual(expect.any(Number));
  });
});

test('a meal that was changed on another phone gets a new score', async () => {
  const { readMeal, show } = await start();
  const { result, rerender } = await show();
  await waitFor(() => expect(result.current?.score).toEqual(expect.any(Number)));

  const sweets = {
    id: 'sweets',
    food: { id: 'sweets', name: 'Sweets' },
    quantity: '100',
    unit: 'g',
  } as const;
  const dishes = [{ id: 'dish', servings: [sweets] }];
  const change = new Meal({ ...(await readMeal()), dishes }).prepareToSubmit();
  await dispatchMutation(createStore().dispatch, updateMeal.initiate(change));
  rerender({ meal: await readMeal() });
  await waitFor(() => expect(result.current?.total_nutrition?.calories).toBe(380));
});
