import type { FoodResponseFactor, FoodResponseType } from '~/domain/meal/food-responses';

import { describeFactor, listFactors, type ShownFactor } from './factors';

const macros = { carbohydrate: 30, sugar: 0, fat: 8.04, sodium: 0.4, protein: 8.04 };
const categories = ['gi', 'fat_quality', 'booster_label', 'red wine'];
const factors: FoodResponseFactor[] = categories.map((category) => ({ category, rank: 'Good' }));

it.each<[string, FoodResponseType, string, object, boolean, string[] | undefined]>([
  [
    'no sugar, no carb quality',
    'blood-sugar',
    'Good',
    macros,
    true,
    ['carb_quantity', 'fat_quality', 'booster_label'],
  ],
  ['no impact, no fat quality', 'blood-fat', 'No Impact', macros, false, ['fat_quantity', 'gi']],
  ['no fat, no fat quality', 'gut-health', 'Good', { fat: 0 }, false, ['gi']],
  ['the gut has no leading nutrient', 'gut-health', 'No Impact', macros, false, ['gi', 'fat_quality']],
])('%s', (_, type, rank, nutrition, hasReceivedAllResults, shown) => {
  const list = listFactors({ rank, factors }, type, nutrition, hasReceivedAllResults);
  expect(list?.map(({ category }) => category)).toEqual(shown);
});

it('returns nothing without factors, and only the main nutrient if their list is empty', () => {
  expect(listFactors({ rank: 'Good' }, 'blood-fat', macros, true)).toBeUndefined();
  expect(listFactors({ factors: [] }, 'blood-fat', macros, true)).toEqual([{ category: 'fat_quantity' }]);
});

it('describes the amount of a nutrient and whether that is much', async () => {
  const describe = (category: ShownFactor['category'], rank?: string) =>
    describeFactor({ category, rank }, macros);
  expect(describe('protein', 'Average')).toBe('8g · Medium');
  expect(describe('salt', 'Excellent')).toBe('400mg · Very low');
  expect(describe('sugar', 'No Impact')).toBe('0mg');
  expect(describe('fibre', 'Good')).toBe('Medium');
  expect(describe('fat_quality', 'No Impact')).toBe('No Impact');
  expect(describe('carb_quantity')).toBe('30g');
});
