import { existsSync, readFileSync } from 'node:fs';

import { decode, encode } from 'jpeg-js';

import { photographedDishes } from '../data/photographed-dishes.ts';
import { recogniseDish } from './recognition.ts';

test('an example dish is known from a poor copy of its picture', () => {
  const wrong = photographedDishes.flatMap(({ picture, title }) => {
    const file = [
      `assets/images/pre-defined-meals/${picture}.jpeg`,
      `assets/images/freemium-onboarding/pre-defined-meal-${picture}.jpeg`,
    ].find(existsSync);
    if (!file) return picture ? [`no picture of ${picture}`] : [];
    const copy = encode(decode(readFileSync(file)), 40).data;
    const recognised = recogniseDish(copy)?.title;
    return recognised === title ? [] : [`${title}: ${recognised}`];
  });
  expect(wrong).toEqual([]);
  expect(recogniseDish(new Uint8Array([0xff, 0xd8, 0xff, 0]))).toBeUndefined();
});
