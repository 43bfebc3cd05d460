import { existsSync } from 'node:fs';

import { findFood, foods } from './foods.ts';
import { photographedDishes } from './photographed-dishes.ts';

test('every food of the table can be shown, measured and scored', () => {
  const faulty = foods.filter(({ picture, portions, nutrients }) => {
    if (picture && !existsSync(`assets/images/food/${picture}.webp`)) return true;
    if (!portions.every(({ name, amount }) => name && amount > 0)) return true;
    if (!nutrients) return false;
    const { carbohydrate, sugar, fat, saturatedFat, ...others } = nutrients;
    // Sugar may pass the carbohydrates by a rounding.
    return sugar > carbohydrate + 1.5 || saturatedFat > fat || Object.values(others).some(Number.isNaN);
  });
  expect(faulty).toEqual([]);
  expect(new Set(foods.map(({ id }) => id)).size).toBe(foods.length);
});

test('every dish is made of foods of the table', () => {
  const ids = photographedDishes.flatMap(({ foods: inDish }) => Object.keys(inDish));
  expect(ids.filter((id) => !findFood(id))).toEqual([]);
});
