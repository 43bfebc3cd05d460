import { foods, type Food } from '../../tables/foods.ts';
import { FOOD_LISTS } from '../food-texts/food-search.ts';
import { GUT_FOODS } from '../test-programme/gut-results.ts';
import { AVERAGE_BODY } from './body.ts';
import { explainMeal } from './explanation.ts';
import { scoreOf } from './food-score.ts';
import { isGutBooster } from './gut-answer.ts';
import { betterSwapsFor } from './swaps.ts';

const MILK = /\b(milk|latte|yoghurt|skyr|kefir|quark|cheddar|feta|paneer|emmental|cream|butter|ghee)\b/i;
const MEAT_OR_FISH =
  /beef|chicken|bolognese|carbonara|con carne|bacon|\bham|sausage|turkey|tuna|salmon|prawn/i;

/**
 * Swaps that could harm members with an allergy, a diet or a pregnancy. If a food matches the first pattern,
 * its swaps must not match the second.
 */
const HARMFUL: [eaten: RegExp, swap: RegExp][] = [
  [/./, /\b(nuts?|peanuts?|almonds?|walnuts|cashews|hazelnuts?|pesto|muesli)\b/i],
  [
    /gluten-free|^rice|^corn|polenta/i,
    /\b(rye|wheat|wholemeal|wholewheat|oats?|oatcakes|sourdough|spaghetti|couscous)\b/i,
  ],
  [/^(soya|oat|almond|rice|coconut) (milk|drink|yoghurt)|vegan|margarine|\boil\b/i, MILK],
  [/lactose-free|goat/i, /./],
  [/oats|porridge|muesli|granola|soy sauce/i, /wheat|bran|miso/i],
  [/./, /grapefruit|beef|pork|lamb|bolognese|con carne|shepherd/i],
  // In a pregnancy, the mercury in swordfish and the lead in game can harm the child.
  [/./, /swordfish|game|pheasant|pigeon|rabbit/i],
  [/vegetable|vegan|meat-free|soya|tofu|bean|lentil|cheese|mushroom|tomato/i, MEAT_OR_FISH],
];

test('swaps never contain anything that could harm members who avoid it', () => {
  const swaps = foods.flatMap((eaten) =>
    betterSwapsFor(eaten, AVERAGE_BODY).map((swap) => ({ eaten, swap })),
  );
  const unwanted = swaps.filter(
    ({ eaten, swap }) =>
      (scoreOf(swap, AVERAGE_BODY) ?? 0) < 50 ||
      HARMFUL.some(([ofEaten, ofSwap]) => ofEaten.test(eaten.name) && ofSwap.test(swap.name)),
  );
  expect(unwanted.map(({ eaten, swap }) => `${swap.name} for ${eaten.name}`)).toEqual([]);
  expect(swaps.length).toBeGreaterThan(300);
});

test('lists of foods to eat leave out foods that could harm some members', () => {
  const isListed = [...Object.values(FOOD_LISTS), (food: Food) => isGutBooster(food, AVERAGE_BODY)];
  const lists = [GUT_FOODS.boosters, ...isListed.map((isOne) => foods.filter(isOne))];
  for (const list of lists) {
    expect(list.length).toBeGreaterThan(50);
    expect(list.filter(({ name }) => /grapefruit|star fruit|swordfish|poppy/i.test(name))).toEqual([]);
  }
});

test.each([
  ['White bread', /^We all have meals.*try rye bread instead of the white bread/],
  ['Gluten-free bread', /a little less of the gluten-free bread, and more vegetables instead/],
  ['Cheesecake', /a little less of the cheesecake, and some fruit instead/],
  ['Red wine', /a little less of the red wine, and a glass of water instead/],
  ['Test muffin', /part of your test/],
  ['Birch water', /don’t know enough/],
  ['Water', /^Wow[^.]*! Keep it up!$/],
])('the explanation of a meal fits its food: %s', (name, words) => {
  const food = foods.find((one) => one.name === name)!;
  expect(explainMeal([{ food, grams: 100 }], AVERAGE_BODY)).toMatch(words);
});

test('the explanation of a meal doesn’t praise foods that could harm some members', () => {
  const names = ['Grapefruit', 'Poppy seeds', 'Spinach', 'Chickpeas', 'Tomato'];
  const eaten = names.map((name) => ({ food: foods.find((one) => one.name === name)!, grams: 100 }));
  expect(explainMeal(eaten, AVERAGE_BODY)).toMatch(/Spinach, chickpeas and tomato feed/);
  expect(explainMeal(eaten.slice(0, 2), AVERAGE_BODY)).not.toMatch(/grapefruit|poppy/i);
});
