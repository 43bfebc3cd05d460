import type { PlainDish } from '~/domain/meal/dish';
import { Meal, type PlainMeal } from '~/domain/meal/meal';
import type { PlainServing } from '~/domain/meal/serving';

import {
  addFoodScoresToMeal,
  cloneMealForEditing,
  mealLoggingInitialState,
  mealLoggingSlice,
  onDishNameUpdate,
  onMealTypeSelected,
  onRecentMealSelected,
  onServingAdded,
  onServingRemove,
  onServingSwap,
  onServingSwapStart,
  onUnmatchedServingSwap,
  onUnmatchedServingSwapStart,
  resetMealLogging,
  resetMealLoggingExceptTiming,
  selectHasUpdatedMealTiming,
  setViewMeal,
  startedLoggingFromSource,
} from './meal-logging';

type Action = Parameters<typeof mealLoggingSlice.reducer>[1];

const run = (...actions: Action[]) => actions.reduce(mealLoggingSlice.reducer, mealLoggingInitialState);

const serving = (id: string, foodId = id): PlainServing => ({
  id,
  food: { id: foodId, name: `Food ${foodId}` },
  quantity: '100',
});

const dish = (id: string, ...servings: PlainServing[]): PlainDish => ({ id, name: id, serves: 2, servings });

const meal = (...dishes: PlainDish[]): PlainMeal =>
  new Meal({
    id: 'meal',
    dishes,
    meal_type: 'Lunch',
    start_at: '2025-03-04T12:00:00.000Z',
    start_at_tz: 'Europe/London',
  }).serialize();

it('creates a meal at the first choice, and keeps its id from then on', () => {
  const state = run(onMealTypeSelected('Dinner'));
  expect(state.meal).toMatchObject({ meal_type: 'Dinner', dishes: [], photos: [], photo: null });
  expect(mealLoggingSlice.reducer(state, onMealTypeSelected('Lunch')).meal?.id).toBe(state.meal?.id);
  expect([run(), state].map((mealLogging) => selectHasUpdatedMealTiming({ mealLogging }))).toEqual([
    false,
    true,
  ]);
});

it('swaps a serving in two steps', () => {
  const viewed = setViewMeal(meal(dish('soup', serving('a'))));
  const started = onServingSwapStart({ dishId: 'soup', servingId: 'a', originalFoodId: 'a' });
  const state = run(viewed, started, onServingSwap({ dishId: 'soup', serving: serving('b') }));
  expect(state.meal?.dishes[0]).toMatchObject({ name: 'Food b', servings: [{ id: 'b', quantity: '200' }] });
  expect(state.editableInfo).toBeUndefined();

  expect(() => run(viewed, onServingSwap({ dishId: 'soup', serving: serving('b') }))).toThrow(
    'Unable to find serving to replace. ID is missing',
  );
});

it('replaces an unmatched ingredient with a food', () => {
  const soup = { ...dish('soup', serving('a')), unmatched_servings: [{ id: 'text' }, { id: 'other' }] };
  const started = onUnmatchedServingSwapStart({ dishId: 'soup', servingId: 'text' });
  const swapped = (dishId: string) => onUnmatchedServingSwap({ dishId, serving: serving('b') });

  const { dishes } = run(setViewMeal(meal(soup)), started, swapped('soup')).meal!;
  expect(dishes[0]).toMatchObject({
    servings: [{ id: 'b', quantity: '100' }, { id: 'a' }],
    unmatched_servings: [{ id: 'other' }],
  });

  expect(() => run(swapped('soup'))).toThrow('Missing swapUnmatchedServingId in editableInfo');
  expect(() => run(started, swapped('soup'))).toThrow('Meal or dishes not found in state');
  expect(() => run(setViewMeal(meal(soup)), started, swapped('gone'))).toThrow('Dish id: gone');
});

it('throws if the meal or dish to change doesn’t exist', () => {
  expect(() => run(onServingRemove({ dishId: 'soup', servingId: 'a' }))).toThrow('Unable to find meal.');
  expect(() => run(setViewMeal(meal()), onDishNameUpdate({ dishId: 'soup', name: 'Stew' }))).toThrow(
    'Dish can not be found while updating name. Dish id: soup',
  );
});

it('sets the score of a food in all dishes, and leaves other foods unchanged', () => {
  const viewed = setViewMeal(
    meal(dish('one', serving('a', 'oats')), dish('two', serving('b', 'oats'), serving('c'))),
  );
  const { dishes } = run(viewed, addFoodScoresToMeal({ oats: 80, rice: 20 })).meal!;
  const scores = dishes.flatMap(({ servings }) => servings).map(({ food }) => food.score);
  expect(scores).toEqual([80, 80, undefined]);
  expect(run(viewed, addFoodScoresToMeal({ rice: 20 })).meal).toBe(viewed.payload);
});

it('inserts the dishes of a recent meal first, and uses its photo', () => {
  const recent = { ...meal(dish('recent')), id: 'recent', photo: { url: 'recent.jpg' } };
  const state = run(setViewMeal(meal(dish('soup'))), onRecentMealSelected(recent));
  expect(state.meal).toMatchObject({ id: 'meal', photo: { url: 'recent.jpg' } });
  expect(state.meal?.dishes.map(({ id }) => id)).toEqual(['recent', 'soup']);
  expect(mealLoggingSlice.reducer(state, onRecentMealSelected(meal())).meal?.photo).toBeNull();
});

it('resets the whole meal, keeps only its time, or starts a copy that is eaten now', () => {
  const before = [
    setViewMeal(meal(dish('soup', serving('a')))),
    startedLoggingFromSource('companion'),
    onServingAdded({ dishId: 'soup', serving: serving('b'), shouldAddToBottom: true }),
  ];
  expect(run(...before, resetMealLogging())).toMatchObject({ meal: undefined, source: 'companion' });

  const { meal: sameTime } = run(...before, resetMealLoggingExceptTiming());
  expect(sameTime).toMatchObject({ meal_type: 'Lunch', start_at: '2025-03-04T12:00:00.000Z', dishes: [] });
  expect(sameTime?.id).not.toBe('meal');

  const { meal: copy } = run(cloneMealForEditing(meal(dish('soup'))));
  expect(copy?.id).not.toBe('meal');
  expect(Date.now() - Date.parse(copy?.start_at ?? '')).toBeLessThan(60_000);
});
