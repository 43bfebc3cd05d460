/** The pictures of recipes, each named after the recipe's id. */
import { drawServed, type Served } from '../../parts/cooked.mts';
import type { Picture } from '../../parts/kit.mts';
import { height, width } from '../../parts/table-top.mts';
import { breakfasts } from './breakfasts.mts';
import { mains } from './mains.mts';
import { saladsAndSoups } from './salads-and-soups.mts';
import { sweetsAndSnacks } from './sweets-and-snacks.mts';

export const recipeDishes: Record<string, Served> = {
  ...breakfasts,
  ...mains,
  ...saladsAndSoups,
  ...sweetsAndSnacks,
};

export const recipePictures: Record<string, Picture> = Object.fromEntries(
  Object.entries(recipeDishes).map(([id, dish]) => [
    `${id}.webp`,
    { width, height, body: drawServed(dish), pixels: 900 },
  ]),
);
