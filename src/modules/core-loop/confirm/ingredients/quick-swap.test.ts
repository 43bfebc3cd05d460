import { Unit } from '~/domain/meal/unit';
import {
  addServings,
  initMealFromPartialDish,
  removeServing,
  selectEditableInfo,
  selectMealLoggingMeal,
  startServingSwap,
} from '~/store/slices/core-loop-meal-logging';
import { createStore } from '~/store/store';

import { applyQuickSwaps, quickSwapIngredient } from './quick-swap';

const serving = (id: string) => ({ id, food: { id, name: id }, quantity: '1', unit: Unit.grams });
const row = (id: string) => ({ id, servingId: id, name: id });

it('replaces the right ingredient for each of several quick swaps, and keeps another edit open', async () => {
  const { dispatch, getState } = createStore();
  dispatch(initMealFromPartialDish({ photoId: 'photo', photoUrl: '', mealType: 'Lunch' }));
  dispatch(addServings({ servings: ['rice', 'sauce', 'beef'].map(serving) }));

  const swaps = [
    dispatch(quickSwapIngredient(row('rice'), serving('quinoa'))),
    dispatch(quickSwapIngredient(row('sauce'), serving('herbs'))),
    dispatch(quickSwapIngredient(row('beef'), serving('tofu'))),
  ];
  dispatch(removeServing({ servingId: 'beef' }));
  dispatch(startServingSwap({ servingId: 'herbs', foodId: 'herbs' }));
  applyQuickSwaps();

  expect(await Promise.all(swaps)).toEqual([true, true, false]);
  expect(selectMealLoggingMeal(getState())?.dishes?.[0]?.servings.map(({ id }) => id)).toEqual([
    'quinoa',
    'herbs',
  ]);
  expect(selectEditableInfo(getState())?.swapServingId).toBe('herbs');
  expect(getState().currentMealSwaps.currentSwaps).toHaveLength(2);
});
