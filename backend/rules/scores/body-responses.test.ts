import { findFood, uncookedOf } from '../../tables/foods.ts';
import { AVERAGE_BODY, type Body } from './body.ts';
import { responseTo } from './body-responses.ts';

type Meal = Record<string, number>;

const eat = (meal: Meal) => Object.entries(meal).map(([id, grams]) => ({ food: findFood(id)!, grams }));

const COPES_POORLY: Body = { control: { glucose: 40, fat: 40 } };
const COPES_WELL: Body = { control: { glucose: 90, fat: 90 } };

test.each([
  ['glucose', { 'white-rice': 180 }, 'Bad'],
  ['glucose', { 'white-bread': 80 }, 'Poor'],
  ['glucose', { 'bran-flakes': 40 }, 'Poor'],
  ['glucose', { 'rye-bread': 50 }, 'Excellent'],
  ['glucose', { 'wholewheat-pasta': 180, 'white-beans': 120 }, 'Excellent'],
  ['glucose', { pasta: 180, 'double-cream': 50, bacon: 30 }, 'Bad'],
  ['glucose', { 'fish-and-chips': 450 }, 'Poor'],
  ['glucose', { ketchup: 15, 'chicken-breast': 120 }, 'Good'],
  ['fat', { 'fish-and-chips': 450 }, 'Bad'],
  ['fat', { cheeseburger: 200, chips: 150 }, 'Bad'],
  ['fat', { chips: 150 }, 'Poor'],
  ['fat', { doughnut: 60 }, 'Poor'],
  ['fat', { salmon: 130, 'new-potatoes': 180, butter: 10 }, 'Good'],
  ['fat', { 'miso-soup': 200 }, 'Excellent'],
  ['fat', { salmon: 130, avocado: 70, 'olive-oil': 14 }, 'Excellent'],
  ['fat', { gherkins: 30 }, 'No Impact'],
] as const)(
  'the response depends on the amount and the quality of the food (%s, %s)',
  (answer, meal, rank) => {
    expect(responseTo(eat(meal), answer, AVERAGE_BODY)).toMatchObject({ rank });
  },
);

test('poor control makes the response worse, and the response includes the member’s control score', () => {
  const ranks = [COPES_WELL, COPES_POORLY].map((body) => [
    responseTo(eat({ chips: 150 }), 'glucose', body),
    responseTo(eat({ chips: 150 }), 'fat', body),
  ]);
  expect(ranks).toMatchObject([
    [
      { rank: 'Good', relevant_person_display_score: 90 },
      { rank: 'Good', relevant_person_display_score: 90 },
    ],
    [
      { rank: 'Poor', relevant_person_display_score: 40 },
      { rank: 'Bad', relevant_person_display_score: 40 },
    ],
  ]);
});

test.each([
  ['glucose', COPES_POORLY, { 'baked-potato-with-beans': 350 }, 'Poor'],
  ['glucose', COPES_POORLY, { 'burrito-bowl': 450 }, 'Poor'],
  ['glucose', COPES_POORLY, { dal: 300 }, 'Excellent'],
  ['glucose', COPES_POORLY, { sugar: 4 }, 'Poor'],
  ['glucose', COPES_WELL, { sugar: 4 }, 'Good'],
  ['fat', COPES_WELL, { butter: 5 }, 'Good'],
  ['fat', COPES_WELL, { bacon: 25 }, 'Good'],
  ['fat', COPES_WELL, { 'soya-milk': 200 }, 'Excellent'],
] as const)(
  'only good carbohydrate and good fat are "Excellent", however well the member copes (%s, %j, %j)',
  (answer, body, meal, rank) => {
    expect(responseTo(eat(meal), answer, body)).toMatchObject({ rank });
  },
);

test.each([
  ['glucose', 'sugar', { raisins: 100 }, 'Bad'],
  ['glucose', 'sugar', { apple: 100 }, 'Average'],
  ['glucose', 'sugar', { cheeseburger: 220, cola: 330 }, 'Bad'],
  ['glucose', 'sugar', { 'tea-with-milk': 250, sugar: 4 }, 'Average'],
  ['glucose', 'gi', { salmon: 130, 'white-rice': 180 }, 'Bad'],
  ['fat', 'salt', { cheddar: 100 }, 'Bad'],
  ['fat', 'salt', { salmon: 130 }, 'Excellent'],
  ['fat', 'salt', { spaghetti: 200, tomato: 150, salt: 4 }, 'Bad'],
  ['fat', 'salt', { spaghetti: 400, tomato: 150, salt: 1.5 }, 'Poor'],
  ['fat', 'fat_quality', { salmon: 130 }, 'Excellent'],
  ['fat', 'fat_quality', { 'salted-peanuts': 30 }, 'Excellent'],
  ['fat', 'fat_quality', { cheeseburger: 200, chips: 150 }, 'Poor'],
  ['microbiome', 'fibre', { almonds: 100 }, 'Excellent'],
  ['microbiome', 'fibre', { lettuce: 100, tomato: 150, carrot: 80, pepper: 80, 'olive-oil': 20 }, 'Good'],
] as const)('factors agree with food labels and with the response (%s, %s, %s)', (...row) => {
  const [answer, category, meal, rank] = row;
  const { factors } = responseTo(eat(meal), answer, AVERAGE_BODY);
  expect(factors).toContainEqual(expect.objectContaining({ category, rank }));
});

test('no food improves the response to the others', () => {
  const plates: Meal[] = [
    { 'macaroni-cheese': 300 },
    { 'white-bread': 80 },
    { cola: 330 },
    { 'caesar-salad': 250 },
  ];
  const beside: Meal[] = [
    { avocado: 70 },
    { 'baked-potato': 180 },
    { banana: 240 },
    { 'olive-oil': 14 },
    { eggs: 110 },
  ];
  for (const answer of ['glucose', 'fat'] as const) {
    const scoreOf = (meal: Meal) => responseTo(eat(meal), answer, COPES_POORLY).score!;
    for (const plate of plates) {
      const scores = beside.map((one) => scoreOf({ ...plate, ...one }));
      expect(Math.max(...scores)).toBeLessThanOrEqual(scoreOf(plate));
    }
  }
});

test('after a gut test, only the boosters that it found count', () => {
  const boostersIn = (body: Body) =>
    responseTo(eat({ 'green-lentils': 100, broccoli: 80 }), 'microbiome', body)
      .factors.find(({ category }) => category === 'booster_label')
      ?.breakdown?.Excellent?.toFixed(1);
  const tested = (...ids: string[]): Body => ({
    gutFoods: { boosters: new Set(ids.map((id) => findFood(id)!)), suppressors: new Set() },
  });
  expect([AVERAGE_BODY, tested('broccoli'), tested()].map(boostersIn)).toEqual(['0.8', '0.2', undefined]);
  const uncookedLentils = [{ food: uncookedOf(findFood('red-lentils')!)!, grams: 80 }];
  const { score, factors } = responseTo(uncookedLentils, 'microbiome', tested('red-lentils'));
  expect(score).toBe(100);
  expect(factors).toContainEqual(expect.objectContaining({ category: 'booster_label' }));
});

test('tea and wine alone have no response, but with food there is one', () => {
  for (const answer of ['glucose', 'fat', 'microbiome'] as const) {
    expect(responseTo(eat({ 'green-tea': 200, 'red-wine': 200 }), answer, AVERAGE_BODY)).toEqual({
      score: null,
      rank: null,
      factors: [],
    });
    const withFood = responseTo(eat({ 'green-tea': 200, apple: 200 }), answer, AVERAGE_BODY);
    expect(withFood.score).toEqual(expect.any(Number));
  }
});
