import { Unit } from '~/domain/meal/unit';

import { foods } from '../../tables/foods.ts';
import { eatenFoodsOf, totalOf } from './eaten-foods.ts';

const caloriesOf = (id: string, quantity: number, unit: Unit) =>
  totalOf(eatenFoodsOf([{ servings: [{ food: { id }, quantity, unit }] }])).calories;

test('a spoon of oil that was stored in millilitres counts as much as one in grams', () => {
  const spoonOf = (unit: Unit) => ({
    food: { id: 'olive-oil' },
    quantity: 1,
    serving_size: { name: 'tablespoon', amount: 14, unit },
  });
  const [then, now] = [Unit.millilitres, Unit.grams].map((unit) =>
    eatenFoodsOf([{ servings: [spoonOf(unit)] }]),
  );
  expect(then).toEqual(now);
});

test.each<[string, number, Unit, least: number, most: number]>([
  ['cornflakes', 1, Unit.usCups, 90, 130],
  ['spinach', 2, Unit.usCups, 10, 20],
  ['porridge-oats', 100, Unit.millilitres, 110, 160],
  ['white-rice', 1, Unit.usCups, 190, 250],
  ['almonds', 1, Unit.usCups, 750, 900],
  ['fresh-herbs', 4, Unit.usTablespoon, 3, 6],
  ['peanut-butter', 1, Unit.usTablespoon, 85, 100],
  ['sugar', 1, Unit.usTeaspoon, 14, 18],
  ['sweetener', 1, Unit.usTeaspoon, 1, 3],
  ['plain-flour', 1, Unit.usCups, 430, 470],
  ['ice-cream', 1, Unit.usCups, 260, 300],
  ['white-bread', 1, Unit.usCups, 90, 130],
  ['semi-skimmed-milk', 1, Unit.usCups, 100, 125],
  ['olive-oil', 100, Unit.millilitres, 800, 820],
  ['cornflakes', 1, Unit.ounces, 105, 109],
])('%s: %d %s', (id, quantity, unit, least, most) => {
  const calories = caloriesOf(id, quantity, unit);
  expect([calories, calories >= least && calories <= most]).toEqual([calories, true]);
});

test("a food's own spoon or cup has about the same calories as the general unit", () => {
  const units = new Map<string, Unit>([
    ['tablespoon', Unit.usTablespoon],
    ['teaspoon', Unit.usTeaspoon],
    ['cup', Unit.usCups],
  ]);
  const contradictory = foods.filter(({ id, portions, nutrients }) =>
    portions.some(({ name, amount }) => {
      const unit = units.get(name);
      if (!unit || !nutrients) return false;
      const inPortion = (nutrients.calories * amount) / 100;
      return Math.abs(caloriesOf(id, 1, unit) - inPortion) > 0.15 * inPortion;
    }),
  );
  expect(contradictory.map(({ name }) => name)).toEqual([]);
});
