import { Unit } from '~/domain/meal/unit';

import { getQuantityAndUnitText, getQuantityAndUnitTextUnmatchedIngredient } from './quantity-text';

it.each([
  ['2 × slice', { quantity: '2', servingSize: { name: 'slice' }, unit: Unit.grams }],
  ['½ g', { quantity: 0.5, unit: Unit.grams }],
  ['1½ kg', { quantity: '1500', unit: Unit.grams }],
  ['1 l', { quantity: 1000, unit: Unit.millilitres }],
  ['1 lb 4 oz', { quantity: 20, unit: Unit.ounces }],
  ['1 lb', { quantity: 16, unit: Unit.ounces }],
  ['2 lb', { quantity: 10.666, servesEaten: 3, unit: Unit.ounces }],
  ['25 g', { quantity: '100', serves: 4, servesEaten: 1, unit: Unit.grams }],
  ['-', { quantity: '3' }],
])('describes a portion as %s', (text, portion) => {
  expect(getQuantityAndUnitText(portion)).toBe(text);
});

it('describes the amount of an ingredient that matched no food', () => {
  expect(getQuantityAndUnitTextUnmatchedIngredient(120, 2, 'slices')).toBe('2 slices');
  expect(getQuantityAndUnitTextUnmatchedIngredient(null, 2, Unit.usTablespoon)).toBe('2 tbsp');
  expect(getQuantityAndUnitTextUnmatchedIngredient(120, null, null)).toBe('120 g');
  expect(getQuantityAndUnitTextUnmatchedIngredient(null, null, undefined)).toBeUndefined();
});
