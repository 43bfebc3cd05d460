import { findFood } from '../tables/foods.ts';
import { responseTo } from './body-responses.ts';

test.each([
  ['gherkins', 100, 'No Impact'],
  ['chard', 100, 'No Impact'],
  ['butter', 25, 'Poor'],
])(
  'what holds no fat has no bad influence on that of the blood, however salty it is: %s',
  (id, score, rank) => {
    expect(responseTo([{ food: findFood(id)!, grams: 100 }], 'fat')).toMatchObject({ score, rank });
  },
);

test.each([
  ['raisins', 'glucose', 'sugar', 'Bad'],
  ['doughnut', 'glucose', 'sugar', 'Poor'],
  ['apple', 'glucose', 'sugar', 'Average'],
  ['cheddar', 'fat', 'salt', 'Bad'],
  ['crisps', 'fat', 'salt', 'Poor'],
  ['salmon', 'fat', 'salt', 'Excellent'],
  ['salmon', 'fat', 'fat_quality', 'Excellent'],
  ['danish-pastry', 'fat', 'fat_quality', 'Average'],
  ['almonds', 'microbiome', 'fibre', 'Excellent'],
] as const)('what members read of %s (%s, %s) agrees with the pack', (id, answer, category, rank) => {
  const { factors } = responseTo([{ food: findFood(id)!, grams: 100 }], answer);
  expect(factors.find((factor) => factor.category === category)?.rank).toBe(rank);
});

test.each([
  ['fat', 'salt', { spaghetti: 200, tomato: 150, salt: 4 }, 'Bad'],
  ['fat', 'salt', { spaghetti: 400, tomato: 150, salt: 1.5 }, 'Poor'],
  ['fat', 'fat_quality', { cheeseburger: 200, chips: 150 }, 'Average'],
  ['glucose', 'sugar', { cheeseburger: 220, cola: 330 }, 'Bad'],
  ['glucose', 'sugar', { 'tea-with-milk': 250, sugar: 4 }, 'Average'],
  ['microbiome', 'fibre', { lettuce: 100, tomato: 150, carrot: 80, pepper: 80, 'olive-oil': 20 }, 'Good'],
] as const)('a meal has as much of it as all its foods together (%s, %s)', (answer, category, meal, rank) => {
  const eaten = Object.entries(meal).map(([id, grams]) => ({ food: findFood(id)!, grams }));
  expect(responseTo(eaten, answer).factors).toContainEqual(expect.objectContaining({ category, rank }));
});

test.each([
  ['white-bread', 'Poor'],
  ['baguette', 'Poor'],
  ['white-rice', 'Bad'],
  ['bran-flakes', 'Poor'],
  ['rye-bread', 'Excellent'],
])('starch raises the blood sugar without tasting of sugar: %s', (id, rank) => {
  expect(responseTo([{ food: findFood(id)!, grams: 100 }], 'glucose')).toMatchObject({ rank });
});

test.each([
  ['fat', { cheeseburger: 200, chips: 150 }, 'Poor'],
  ['fat', { doughnut: 60 }, 'Poor'],
  ['fat', { pizza: 100 }, 'Good'],
  ['fat', { salmon: 130, 'new-potatoes': 180, butter: 10 }, 'Good'],
  ['fat', { 'chicken-curry': 350, 'white-rice': 180 }, 'Excellent'],
  ['fat', { salmon: 130, avocado: 70, 'olive-oil': 14 }, 'Excellent'],
  ['glucose', { pasta: 180, 'double-cream': 50, bacon: 30 }, 'Poor'],
  ['glucose', { 'wholewheat-pasta': 180, 'white-beans': 120 }, 'Excellent'],
] as const)('nothing beside it makes up for much poor fat or fast starch (%s, %s)', (answer, meal, rank) => {
  const eaten = Object.entries(meal).map(([id, grams]) => ({ food: findFood(id)!, grams }));
  expect(responseTo(eaten, answer)).toMatchObject({ rank });
});

test('nobody can tell what a drink alone does to a body, but what is eaten with it counts', () => {
  const eat = (...ids: string[]) => ids.map((id) => ({ food: findFood(id)!, grams: 200 }));
  const answers = ['glucose', 'fat', 'microbiome'] as const;
  for (const answer of answers) {
    expect(responseTo(eat('green-tea', 'red-wine'), answer)).toEqual({ score: null, factors: [] });
    expect(responseTo(eat('green-tea', 'apple'), answer).score).toEqual(expect.any(Number));
  }
});
