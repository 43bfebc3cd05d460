import { waitFor } from '@testing-library/react';
import { startBackend } from 'test/backend';

import { Unit } from '~/domain/meal/unit';
import { getCrashReports } from '~/platform/crash-reports/reports';
import { dispatchQuery } from '~/services/base/dispatch-endpoint';
import { journalApi } from '~/services/journal/endpoints';
import {
  addPhotoLoggingSuggestionId,
  addServings,
  addUnmatchedServings,
  initMealFromPartialDish,
  updateMealName,
} from '~/store/slices/core-loop-meal-logging';
import { addNewSwap } from '~/store/slices/current-meal-swaps';

import { askForReward } from './ask-for-reward';
import { selectSubmission, submitMeal } from './submit-meal';

const oats = { id: 'oats', food: { id: 'porridge-with-milk', name: 'Porridge' }, quantity: '1.23456' };

/**
 * Records all requests. Returns a function that returns the bodies of those whose path ends with `ending`.
 */
function recordRequests() {
  const requests: { path: string; body: unknown }[] = [];
  const answer = globalThis.fetch;
  globalThis.fetch = async (input, init) => {
    const request = new Request(input, init);
    const text = await request.clone().text();
    requests.push({ path: new URL(request.url).pathname, body: text ? JSON.parse(text) : undefined });
    return answer(request);
  };
  return (ending: string) => requests.filter(({ path }) => path.endsWith(ending)).map(({ body }) => body);
}

async function startMeal(
  ...more: Parameters<Awaited<ReturnType<typeof startBackend>>['store']['dispatch']>[0][]
) {
  const { store } = await startBackend('fiona');
  const actions = [
    initMealFromPartialDish({ photoId: 'photo', photoUrl: 'photo.jpg', mealType: 'Lunch' }),
    addServings({ servings: [{ ...oats, unit: Unit.grams }] }),
    addUnmatchedServings({ servings: [{ id: 'text', original_text: 'a pinch of salt' }] }),
    updateMealName('Porridge'),
    ...more,
  ];
  for (const action of actions) store.dispatch(action);
  const storedMeals = () =>
    dispatchQuery(
      store.dispatch,
      journalApi.endpoints.getMealsForDate.initiate(new Date(), { forceRefetch: true }),
    );
  return { store, storedMeals };
}

it('saves the meal as it is shown, and updates it when it is logged again', async () => {
  const { store, storedMeals } = await startMeal();
  const before = await storedMeals();
  const bodies = recordRequests();
  const id = await store.dispatch(submitMeal()).unwrap();
  store.dispatch(updateMealName('Oats'));
  await store.dispatch(submitMeal()).unwrap();

  const stored = (await storedMeals()).filter((meal) => !before.some((earlier) => earlier.id === meal.id));
  expect(stored).toMatchObject([
    { id, name: 'Oats', dishes: [{ servings: [{ food: { id: oats.food.id }, unit: 'g' }] }] },
  ]);
  const [first] = bodies('/meals/') as { dishes: { servings: unknown[] }[] }[];
  expect(first?.dishes[0]?.servings).toMatchObject([{ quantity: '1.235' }]);
  expect(bodies('/foods/batch/')).toEqual([]);
});

it('reports each swap of a recognised meal once, and the meal stays saved if the report fails', async () => {
  const swap = { originalIngredientId: 'white-rice', newIngredientId: 'brown-rice' };
  const { store } = await startMeal(
    addPhotoLoggingSuggestionId('gone'),
    addNewSwap(swap),
    addNewSwap({ ...swap, newIngredientId: 'quinoa' }),
  );
  const bodies = recordRequests();
  const saving = store.dispatch(submitMeal()).unwrap();
  store.dispatch(addNewSwap({ ...swap, newIngredientId: 'couscous' }));
  await saving;
  await store.dispatch(submitMeal()).unwrap();
  await store.dispatch(submitMeal()).unwrap();
  await waitFor(() => expect(bodies('/swaps')).toHaveLength(3));

  expect(bodies('/foods/batch/')).toEqual([
    { food_ids: ['white-rice', 'brown-rice', 'quinoa'] },
    { food_ids: ['white-rice', 'couscous'] },
    { food_ids: [] },
  ]);
  expect(bodies('/swaps')).toMatchObject([
    [
      { new_ingredient_id: 'brown-rice', original_ingredient_parent_name: 'Rice and grains' },
      { new_ingredient_id: 'quinoa' },
    ],
    [{ new_ingredient_id: 'couscous' }],
    [],
  ]);
  expect(getCrashReports().map(({ title }) => title)).toContain('API Error');
});

it('rejects a meal without an id, and sends no request', async () => {
  const { store } = await startBackend('fiona');
  store.dispatch(updateMealName('Soup'));
  const bodies = recordRequests();
  const result = await store.dispatch(submitMeal());
  expect(result).toMatchObject({
    error: { message: 'Undefined meal id found while preparing meal data to submit (create or update)' },
  });
  expect(bodies('/')).toEqual([]);
});

test('the first reward request still counts if its response arrives after the second request was sent', async () => {
  const { store } = await startMeal();
  await store.dispatch(submitMeal()).unwrap();
  const { fetch } = globalThis;
  const { promise: isDue, resolve: answerFirst } = Promise.withResolvers<void>();
  const asked = jest.spyOn(globalThis, 'fetch').mockRejectedValue(new TypeError('Offline'));
  asked.mockImplementationOnce((...request) => isDue.then(() => fetch(...request)));
  jest.useFakeTimers({ doNotFake: ['queueMicrotask', 'setImmediate', 'nextTick'] });
  const { meal } = selectSubmission(store.getState());
  const reward = store.dispatch(askForReward(meal, { withStreakRepair: false, isExample: false }));
  await jest.advanceTimersByTimeAsync(6_000);
  jest.useRealTimers();
  expect(asked).toHaveBeenCalledTimes(2);
  answerFirst();
  expect(await reward).toMatchObject({ rewardBreakdown: expect.any(Array) });
});
