import { subDays } from 'date-fns';
import { startBackend } from 'test/backend';

import type { PlainDish, TextServing } from '~/domain/meal/dish';
import { Meal } from '~/domain/meal/meal';
import { Unit } from '~/domain/meal/unit';
import { dispatchQuery } from '~/services/base/dispatch-endpoint';
import { journalApi } from '~/services/journal/endpoints';
import { onConfirmableSelected, type Confirmable } from '~/store/slices/confirmable-quantity-modal';
import {
  addFoodScoresToMeal,
  onDishConfirmed,
  onDishRemove,
  onMealTypeSelected,
  resetMealLogging,
  setViewMeal,
  type DishEdit,
} from '~/store/slices/meal-logging';

import { hasExistingMealBeenEdited } from './has-existing-meal-been-edited';
import { getMealLoggingIntent, MealLoggingIntent } from './logging-intent';
import { getMissingMealScores, prepareMealToScore, scoreMealInEdit } from './score-meal';
import { deleteMeal, submitMeal } from './submit-meal';
import { viewSavedMeal } from './view-saved-meal';

const oats = {
  id: 'oats',
  food: { id: 'porridge-with-milk', name: 'Porridge' },
  quantity: '300',
  unit: Unit.grams,
};
const porridge: PlainDish = {
  id: 'porridge',
  name: 'Porridge',
  serves: 2,
  serves_eaten: '1',
  servings: [oats],
};
const line: TextServing = { id: 'line', original_text: 'a pinch of love' };

describe('getMealLoggingIntent returns', () => {
  const newDish = { ...porridge, id: 'new', servings: [] };
  const lines = { ...newDish, unmatched_servings: [line] };
  const swap: DishEdit = { action: 'replace', type: 'serving', dishId: 'porridge', swapServingId: 'oats' };
  const swapLine: DishEdit = {
    action: 'replace',
    type: 'unmatched-serving',
    dishId: 'new',
    swapUnmatchedServingId: 'line',
  };
  const insertIntoNew: DishEdit = { action: 'insert', type: 'serving', dishId: 'new' };

  it.each<[keyof typeof MealLoggingIntent, Confirmable | undefined, DishEdit | undefined]>([
    ['Unknown', undefined, undefined],
    ['InsertingDish', { dish: porridge }, undefined],
    ['InsertingRecipeAsDish', { dish: { ...porridge, created_from_recipe_id: 'recipe' } }, undefined],
    ['InsertingServing', { dish: porridge, serving: oats }, undefined],
    ['InsertingServingAsDish', { dish: newDish, serving: oats }, undefined],
    // A dish of the meal that only has lines without a food.
    ['InsertingServing', { dish: lines, serving: oats }, insertIntoNew],
    [
      'EditingDish',
      { dish: porridge, serving: oats },
      { action: 'update', type: 'dish', dishId: 'porridge' },
    ],
    ['EditingServing', undefined, swap],
    ['SwapServing', { dish: porridge, serving: oats }, swap],
    ['Unknown', undefined, swapLine],
    ['SwapUnmatchedServing', { dish: lines, serving: oats }, swapLine],
  ])('%s', (intent, confirmable, edit) => {
    expect(getMealLoggingIntent(confirmable, edit)).toBe(MealLoggingIntent[intent]);
  });
});

test('foods are scored in the amount that was eaten', () => {
  expect(prepareMealToScore([porridge])).toEqual([{ ...oats, quantity: '150' }]);
  expect(prepareMealToScore([{ ...porridge, serves: 9 }])[0]?.quantity).toBe('33.333');
  expect(() => prepareMealToScore([{ ...porridge, serves_eaten: 0 }])).toThrow('serves eaten');
});

test('a meal can be saved, changed and deleted, and missing values don’t count as edits', async () => {
  const { store, control } = await startBackend('rosa');
  const { dispatch, getState } = store;
  const inEdit = () => getState().mealLogging.meal!;
  const fetchMeal = () =>
    dispatchQuery(dispatch, journalApi.endpoints.getMeal.initiate(inEdit().id, { forceRefetch: true }));

  dispatch(setViewMeal(new Meal({ start_at: new Date().toISOString(), start_at_tz: 'UTC' }).serialize()));
  dispatch(onMealTypeSelected('Lunch'));
  expect(hasExistingMealBeenEdited(undefined, inEdit())).toBe(false);
  dispatch(onDishConfirmed(porridge));
  expect(hasExistingMealBeenEdited(undefined, inEdit())).toBe(true);
  expect(await dispatch(submitMeal({ update: false })).unwrap()).toBe(inEdit().id);

  const saved = await fetchMeal();
  dispatch(setViewMeal(saved));
  dispatch(onMealTypeSelected('Lunch'));
  dispatch(addFoodScoresToMeal({ 'porridge-with-milk': 12 }));
  expect(hasExistingMealBeenEdited(saved, inEdit())).toBe(false);
  dispatch(onMealTypeSelected('Dinner'));
  expect(hasExistingMealBeenEdited(saved, inEdit())).toBe(true);
  await dispatch(submitMeal({ update: saved })).unwrap();
  expect(await fetchMeal()).toMatchObject({ meal_type: 'Dinner' });

  await control({ fault: 'lost-answer', path: '/meals', times: 1 });
  await dispatch(deleteMeal(saved)).unwrap();
  await expect(fetchMeal()).rejects.toMatchObject({ status: 404 });
});

test('a late score isn’t shown on another meal, and opening a saved meal resets the previous one', async () => {
  const { store } = await startBackend('rosa');
  const { dispatch, getState } = store;
  const score = () => getState().mealLogging.score?.score;
  dispatch(onDishConfirmed(porridge));
  await dispatch(getMissingMealScores());
  expect(getState().mealLogging.meal?.dishes[0]?.servings[0]?.food.score).toEqual(expect.any(Number));

  const lateForDish = dispatch(scoreMealInEdit());
  dispatch(onDishRemove('porridge'));
  await lateForDish;
  expect(score()).toBeUndefined();

  dispatch(onDishConfirmed(porridge));
  const lateForMeal = dispatch(scoreMealInEdit());
  dispatch(resetMealLogging());
  dispatch(onDishConfirmed(porridge));
  await lateForMeal;
  expect(score()).toBeUndefined();
  await dispatch(scoreMealInEdit());
  expect(score()).toEqual(expect.any(Number));

  // A link can open a saved meal while another one is in edit and a food waits for its quantity.
  dispatch(onConfirmableSelected({ dish: porridge, serving: oats, source: 'edit' }));
  const yesterday = journalApi.endpoints.getMealsForDate.initiate(subDays(new Date(), 1));
  const [saved] = await dispatchQuery(dispatch, yesterday);
  dispatch(viewSavedMeal(saved!));
  expect(getState().mealLogging).toMatchObject({ meal: { id: saved!.id }, score: undefined });
  expect(getState().confirmableQuantityModal.confirmable).toBeUndefined();
});
