import { existsSync } from 'node:fs';

import {
  AVOIDED_CONTENTS,
  findFood,
  FOOD_KINDS,
  foods,
  type AvoidedContent,
  type FoodKind,
} from './foods.ts';
import { OTHER_FOOD_NAMES } from './other-food-names.ts';
import { photographedDishes } from './photographed-dishes.ts';

test('every food of the table can be shown, measured and scored', () => {
  const faulty = foods.filter(({ kind, picture, portions, nutrients }) => {
    if (!FOOD_KINDS.includes(kind)) return true;
    if (picture && !existsSync(`assets/images/food/${picture}.webp`)) return true;
    if (!portions.every(({ name, amount }) => name && amount > 0)) return true;
    if (!nutrients) return false;
    const { calories, carbohydrate, sugar, fibre, protein, fat, saturatedFat, ...others } = nutrients;
    const energy = 4 * (carbohydrate + protein) + 2 * fibre + 9 * fat;
    // Alcohol itself contains energy, which these nutrients don't include.
    if (kind !== 'alcohol' && Math.abs(energy - calories) > Math.max(0.15 * calories, 12)) return true;
    // Because of rounding, sugar can be slightly more than carbohydrate.
    return sugar > carbohydrate + 1.5 || saturatedFat > fat || Object.values(others).some(Number.isNaN);
  });
  expect(faulty.map(({ name }) => name)).toEqual([]);
  expect(new Set(foods.map(({ id }) => id)).size).toBe(foods.length);
  const names = new Set(foods.map(({ name }) => name));
  expect(Object.keys(OTHER_FOOD_NAMES).filter((name) => !names.has(name))).toEqual([]);
});

test('animal products, nuts and alcohol are listed as contents of their foods', () => {
  const alwaysHeld: [FoodKind, AvoidedContent][] = [
    ['dairy', 'milk'],
    ['egg', 'egg'],
    ['poultry', 'meat'],
    ['processed meat', 'meat'],
    ['red meat', 'meat'],
    ['alcohol', 'alcohol'],
  ];
  const silent = foods.filter(({ kind, parent, holds, mayHold }) => {
    const missing = alwaysHeld.some(([of, content]) => kind === of && !holds.includes(content));
    const isFish = kind === 'fish' && !holds.includes('fish') && !holds.includes('shellfish');
    const isNut = parent === 'Nuts' && !holds.includes('nuts');
    return (
      missing || isFish || isNut || [...holds, ...mayHold].some((one) => !AVOIDED_CONTENTS.includes(one))
    );
  });
  expect(silent.map(({ name }) => name)).toEqual([]);
});

test('foods that are called vegan contain nothing from animals', () => {
  const notVegan = ['egg', 'fish', 'honey', 'meat', 'milk', 'shellfish'];
  const wrong = foods.filter(
    ({ name, holds, mayHold }) =>
      /vegan/i.test(`${name} ${OTHER_FOOD_NAMES[name]}`) &&
      [...holds, ...mayHold].some((content) => notVegan.includes(content)),
  );
  expect(wrong.map(({ name }) => name)).toEqual([]);
});

test('photographed dishes only contain foods from the table', () => {
  const ids = photographedDishes.flatMap(({ foods: inDish }) => Object.keys(inDish));
  expect(ids.filter((id) => !findFood(id))).toEqual([]);
});
