import { Unit } from '~/domain/meal/unit';
import type { IngredientServing } from '~/store/slices/core-loop-meal-logging';

import { calculateIngredientEdits, calculateMealDelta, roundMealScore } from './meal-changes';

it('returns by how much the rounded score and the calories have changed', () => {
  expect([undefined, 0, 44.9, 45, 100].map(roundMealScore)).toEqual([0, 0, 40, 50, 100]);
  expect(calculateMealDelta({ score: 64.9, calories: 510, initialScore: 80, initialCalories: 450 })).toEqual({
    score: -20,
    calories: 60,
  });
  expect(calculateMealDelta({ score: 70, calories: 300 })).toEqual({ score: 70, calories: 300 });
});

const slice = { name: 'slice', unit: Unit.grams, amount: '30' };
const serving = (id: string, change: Partial<IngredientServing> = {}): IngredientServing => ({
  id,
  food: { id: `food-${id}`, name: id },
  quantity: '1',
  serving_size: slice,
  ...change,
});
const initial = ['a', 'b', 'c'].map((id) => serving(id));

it.each([
  ['nothing', 0, initial],
  ['one swap', 1, [serving('a'), serving('new'), serving('c')]],
  ['two removed and one added', 2, [serving('a'), serving('new')]],
  ['an amount', 1, [serving('a', { quantity: '2' }), serving('b'), serving('c')]],
  [
    'a portion for a unit',
    2,
    [serving('a', { serving_size: undefined, unit: Unit.grams }), serving('b'), serving('c')],
  ],
  ['a meal that is not there', 0, undefined],
])('counts %s as %i edits', (_change, edits, current) => {
  expect(calculateIngredientEdits(initial, current)).toBe(edits);
});
