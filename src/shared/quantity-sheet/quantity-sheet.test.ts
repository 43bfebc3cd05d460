import type { PlainDish, TextServing } from '~/domain/meal/dish';
import type { MeasurementOption } from '~/domain/meal/measurement';
import { DefaultRecipeMeasurementOptions } from '~/domain/meal/measurement-options';
import type { PlainServing } from '~/domain/meal/serving';
import { Unit } from '~/domain/meal/unit';
import type { Confirmable, RecentFood } from '~/store/slices/confirmable-quantity-modal';

import { getAmountError } from './amount-refusal';
import { maximumCaloriesForServing, servingIsUnderQuantityThreshold } from './calorie-limits';
import { getDefaultMeasurementParams } from './default-measurement';
import { getMeasurementParamForTextServing, getSuggestionText } from './suggested-quantity';
import { parseQuantityInput } from './use-quantity-text';

it.each<[text: string, quantity: number | undefined]>([
  ['1,5', 1.5],
  ['0,3333', 0.333],
  ['1,5,3', 1.5],
  ['.5', 0.5],
  ['2.', 2],
  ['.', undefined],
  [',', undefined],
  ['', undefined],
  ['abc', undefined],
  ['-5', undefined],
  ['1/2', undefined],
  ['1e999', undefined],
])('reads %p as %p', (text, quantity) => {
  expect(parseQuantityInput(text)).toBe(quantity);
});

const slice = { id: 'slice', name: 'slice', unit: Unit.grams, amount: '30' };
const inSlices = { measurementType: 'serving-size', displayName: 'slice', servingSize: slice } as const;
const inGrams = { measurementType: 'unit', displayName: 'grams', unit: Unit.grams } as const;
const inSpoons = { measurementType: 'unit', displayName: 'tablespoons', unit: Unit.usTablespoon } as const;
const options = [inSlices, inGrams, inSpoons];

it.each<[refusal: string | undefined, quantity: number | undefined, option: MeasurementOption]>([
  ['Please enter a number.', undefined, inSlices],
  [
    'Enter a number above 0, or delete the item.',
    0,
    { measurementType: 'servings', displayName: 'servings' },
  ],
  [undefined, 0, inGrams],
  [undefined, 99_999, inSlices],
])('shows %p for the amount %p', (refusal, quantity, option) => {
  expect(getAmountError({ quantity, option })).toBe(refusal);
});

const food = { id: 'bread', name: 'Bread' };
const bread: PlainServing = { id: 'bread', food, quantity: '200', unit: Unit.grams };
const newFood: PlainServing = { id: 'new', food, quantity: '1' };
const quarterEaten: PlainDish = { id: 'dish', serves: 4, serves_eaten: '1', servings: [bread] };

it.each<[string, Confirmable, { quantity: number; option: object }]>([
  [
    'a food of the meal, as it was eaten',
    { dish: quarterEaten, serving: bread },
    { quantity: 50, option: inGrams },
  ],
  [
    'a new food, in its first portion',
    { dish: quarterEaten, serving: newFood },
    { quantity: 1, option: inSlices },
  ],
  [
    'a new food, like the one that it replaces',
    { dish: quarterEaten, serving: newFood, servingToReplace: bread },
    { quantity: 50, option: inGrams },
  ],
])('starts with the amount of %s', (_, confirmable, expected) => {
  expect(getDefaultMeasurementParams({ measurementOptions: options, confirmable })).toEqual(expected);
});

it('starts with the amount of last time, or with the eaten portions of a dish', () => {
  const confirmable = { dish: quarterEaten, serving: newFood };
  const recent: RecentFood = { ...food, quantity: '3', serving_size: { ...slice, id: 'other' } };
  const begin = (selectedRecentFood: RecentFood) =>
    getDefaultMeasurementParams({ measurementOptions: options, confirmable, selectedRecentFood });
  expect(begin(recent)).toEqual({ quantity: 3, option: inSlices });
  // If the food doesn't have the unit of last time, the amount of last time is ignored.
  expect(begin({ ...recent, unit: Unit.pints })).toEqual({ quantity: 1, option: inSlices });
  expect(begin({ ...recent, id: 'milk' })).toEqual({ quantity: 1, option: inSlices });

  const [inServings] = DefaultRecipeMeasurementOptions;
  const recipe = { dish: { ...quarterEaten, serves_eaten: 2 } };
  expect(
    getDefaultMeasurementParams({ measurementOptions: DefaultRecipeMeasurementOptions, confirmable: recipe }),
  ).toEqual({ quantity: 2, option: inServings });
});

it('suggests the eaten amount of the replaced food', () => {
  const suggested = getMeasurementParamForTextServing(bread, options, quarterEaten);
  expect(getSuggestionText(suggested, bread, quarterEaten)).toBe('50 grams');
  expect(getSuggestionText(undefined, bread, quarterEaten)).toBe('50 g');
});

it('suggests the amount of the replaced line', () => {
  const suggest = (line: Partial<TextServing>) => {
    const replaced = { id: 'line', original_text: 'some butter', ...line };
    return getSuggestionText(getMeasurementParamForTextServing(replaced, options), replaced);
  };
  expect(suggest({ serving_unit_quantity: 2, serving_unit: 'tablespoon' })).toBe('2 tablespoons');
  expect(suggest({ serving_weight_in_grams: 150 })).toBe('150 grams');
  expect(suggest({ serving_unit_quantity: 2, serving_unit: 'knobs' })).toBe('some butter');
});

it('calculates the most calories that an amount can have', () => {
  expect(maximumCaloriesForServing({ quantity: 100, unit: Unit.grams })).toBe(900);
  expect(maximumCaloriesForServing({ quantity: 250, unit: Unit.grams }, 1 / 2)).toBe(1125);
  expect(maximumCaloriesForServing({ quantity: 2, serving_size: slice })).toBe(540);
  expect(maximumCaloriesForServing({ quantity: 2 })).toBe(1200);
  expect(servingIsUnderQuantityThreshold({ quantity: 1, unit: 'pinch' as Unit })).toBe(false);
});
