import type { PlainDish } from '~/domain/meal/dish';
import type { MeasurementOption } from '~/domain/meal/measurement';
import { Unit } from '~/domain/meal/unit';
import { mealLoggingInitialState, mealLoggingSlice, type DishEdit } from '~/store/slices/meal-logging';

import { createMealChange, servingsAfterApplying } from './meal-change';

const inGrams: MeasurementOption = { measurementType: 'unit', displayName: 'grams', unit: Unit.grams };
const inPercent: MeasurementOption = { measurementType: 'percentage', displayName: '%' };

const serving = (id: string) => ({ id, food: { id, name: id }, quantity: '1' });
const pie: PlainDish = {
  id: 'pie',
  serves: 4,
  serves_eaten: 1,
  servings: [{ ...serving('crust'), quantity: '400', unit: Unit.grams }],
  unmatched_servings: [{ id: 'line', original_text: 'filling' }],
};
const meal = { id: 'meal', dishes: [pie], photos: [], photo: null };

const replace = (swap: Partial<DishEdit>): DishEdit => ({
  action: 'replace',
  type: 'serving',
  dishId: 'pie',
  ...swap,
});

// The member eats a quarter of the pie. The amounts that they enter are what they eat themselves.
it.each<[string, DishEdit | undefined, number[]]>([
  ['added', undefined, [100, 100]],
  ['put in place of a line', replace({ swapUnmatchedServingId: 'line' }), [100, 100]],
  ['put in place of a food', replace({ swapServingId: 'crust' }), [100]],
])('100 g of a food that is %s count as 100 g', (_, editableInfo, eaten) => {
  const state = { ...mealLoggingInitialState, meal, editableInfo };
  const confirmation = {
    confirmable: { dish: pie, serving: serving('fruit') },
    measurement: { option: inGrams, quantity: 100 },
  };
  expect(servingsAfterApplying(state, confirmation).map(({ quantity }) => Number(quantity))).toEqual(eaten);
  // The saved meal has the same amounts as the estimate.
  const stored = mealLoggingSlice.reducer(state, createMealChange(state, confirmation)).meal?.dishes[0];
  expect(stored?.servings.map(({ quantity }) => Number(quantity) / 4)).toEqual(eaten);
});

test('half of a recipe for four is two servings', () => {
  const recipe = { ...pie, id: 'recipe', created_from_recipe_id: 'recipe', serves_eaten: undefined };
  const change = createMealChange(
    { ...mealLoggingInitialState, meal },
    { confirmable: { dish: recipe }, measurement: { option: inPercent, quantity: 50 } },
  );
  expect(change.payload).toMatchObject({ id: 'recipe', serves: 4, serves_eaten: 2 });
});
