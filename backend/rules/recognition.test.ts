import { existsSync } from 'node:fs';

import sharp from 'sharp';

import { photographedDishes } from '../data/photographed-dishes.ts';
import { recogniseDish } from './recognition.ts';

test('an example dish is known from a poor copy of its picture', async () => {
  const wrong: string[] = [];
  for (const { picture, title } of photographedDishes) {
    if (!picture) continue;
    const file = [
      `assets/images/pre-defined-meals/${picture}.jpeg`,
      `assets/images/freemium-onboarding/pre-defined-meal-${picture}.jpeg`,
    ].find(existsSync);
    const copy = await sharp(file).resize(500).jpeg({ quality: 40 }).toBuffer();
    const recognised = (await recogniseDish(copy))?.title;
    if (recognised !== title) wrong.push(`${title}: ${recognised}`);
  }
  expect(wrong).toEqual([]);
  expect(await recogniseDish(new Uint8Array([0xff, 0xd8, 0xff, 0]))).toBeUndefined();
});
