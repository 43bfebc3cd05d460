import {
  FormatMacroQuantity,
  FormatQuantity,
  FormatServingQuantity,
  getFormattedCaloryQuantity,
} from './format-quantity';
import {
  CalculateQuantity,
  FormatQuantityForBackend,
  getRoundedScore,
  roundToDecimalPlaces,
  roundToStep,
  ShortedFloatNumber,
} from './quantities';
import { calculateQuantityInputMaxLength } from './quantity-input';

it('rounds halves up, and uses the exact binary value for fixed decimals', () => {
  expect([2.5, -2.5, null].map(getRoundedScore)).toEqual([3, -2, 0]);
  expect([roundToDecimalPlaces(12.345, 1), roundToStep(2.3456, 0.001), roundToStep(7.4)]).toEqual([
    12.3, 2.346, 7,
  ]);
  expect([ShortedFloatNumber(1.005), ShortedFloatNumber('0.9999', { decimalPlaces: 3 })]).toEqual([1, 1]);
});

it('calculates how much of a serving was eaten', () => {
  const oneOfThree = { quantity: 100, serves: 3, servesEaten: 1 };
  expect(CalculateQuantity({ ...oneOfThree, decimalPlaces: 3 })).toBe(33.333);
  expect(CalculateQuantity(oneOfThree)).toBe(100 / 3);
});

it.each([
  [1.5, '1½'],
  [0.25, '¼'],
  [1.7, '1⅔'],
  [10.125, '10⅛'],
  [2, '2'],
  [2.96, '2.96'],
  [0.05, '0.05'],
  [-1.5, '-1½'],
  [-0.5, '½'],
  [1234.5, '1,234½'],
])('writes %d portions as %s', (value, text) => expect(FormatServingQuantity(value)).toBe(text));

it('formats nutrients for the member, and quantities for the server', () => {
  expect([0.25, 12.34, 8.04, 0.9996, 0].map(FormatMacroQuantity)).toEqual([
    '250mg',
    '12.3g',
    '8g',
    '1,000mg',
    '0mg',
  ]);
  expect([FormatQuantity(-0.2, 0), getFormattedCaloryQuantity(1234.5)]).toEqual(['0', '1,235 kCal']);
  expect([1.23456, 2, 0.1 + 0.2, 12345].map(FormatQuantityForBackend)).toEqual([
    '1.235',
    '2',
    '0.3',
    '12345',
  ]);
});

it('allows one more character for the decimal point from 10 upwards', () => {
  expect(['', '123', '9.25', '12.5'].map((text) => calculateQuantityInputMaxLength(text))).toEqual([
    5, 5, 5, 6,
  ]);
});
