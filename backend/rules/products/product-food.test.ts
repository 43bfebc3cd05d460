import { AVERAGE_BODY } from '../scores/body.ts';
import { scoreOf } from '../scores/food-score.ts';
import { betterSwapsFor } from '../scores/swaps.ts';
import { productSchema } from './product.ts';
import { isFood, toFood } from './product-food.ts';

/** Reads a product of which the database only knows these values. */
const read = (known: object) => toFood('product', '5012345678900', productSchema.parse(known));

test.each([
  ['Millbrook, Extra Dark Chocolate with Almonds', {}, 'dark chocolate', 'Chocolate'],
  [
    'Cheddar & Onion Crisps',
    { categories_tags: ['en:snacks', 'en:salty-snacks'] },
    'snack',
    'Crisps and popcorn',
  ],
  ['Oven baked chips', { countries_tags: ['en:united-states'] }, 'snack', 'Crisps and popcorn'],
  [
    'Wheat biscuits',
    { brands: 'Wheat Biscuits', categories_tags: ['en:breakfast-cereals'] },
    'whole grain',
    'Wheat cereals',
  ],
  ['Vegan sausages', { categories_tags: ['en:sausages'], labels_tags: ['en:vegan'] }, 'pulse', 'Meat-free'],
  [
    'Vegan chorizo',
    { pnns_groups_2: 'Processed meat', labels_tags: ['en:vegan'], ingredients_tags: ['en:soya'] },
    'dish',
    'Vegan chorizo',
  ],
  ['Galettes de maïs', { categories_tags: ['en:snacks', 'en:corn-cakes'] }, 'whole grain', 'Crackers'],
  [
    'Mini gingerbread men, milk chocolate',
    { categories_tags: ['en:biscuits'] },
    'sweet',
    'Biscuits and bars',
  ],
  ['Strawberry', { ingredients_tags: ['en:sugar', 'en:strawberry'] }, 'sweet', 'Strawberry'],
  ['Flavoured water', { categories_tags: ['en:waters', 'en:sweetened-beverages'] }, 'drink', 'Water'],
  ['Dills', { nova_group: 4, ingredients_tags: ['en:cucumber'] }, 'dish', 'Dills'],
])('finds out what “%s” is', (product_name, known, kind, parent) => {
  const product = productSchema.parse({ product_name, ...known });
  expect(isFood(product)).toBe(true);
  expect(read(product)).toMatchObject({ kind, parent });
});

test('what isn’t known about allergens is never taken as absent', () => {
  const bread = { product_name: 'Wholemeal bread' };
  const unknown = read(bread);
  expect([unknown.holds, unknown.mayHold]).toEqual([[], ['egg', 'gluten', 'milk', 'sesame', 'soya']]);
  expect(
    betterSwapsFor(unknown, AVERAGE_BODY).flatMap(({ holds, mayHold }) => [...holds, ...mayHold]),
  ).toEqual([]);

  const listed = {
    ...bread,
    ingredients_tags: ['en:wheat-flour', 'en:water', 'en:yeast', 'en:cocoa-butter'],
  };
  expect(read(listed)).toMatchObject({ holds: ['gluten'], mayHold: [] });
  expect(read({ ...listed, traces_tags: ['en:nuts'] }).mayHold).toEqual(['nuts']);
  expect(read({ ...listed, ingredients_text: 'Wheat flour, _Egg_' }).mayHold).toEqual(['egg']);
  // Nobody has read this list, so it may name anything.
  expect(read({ ...listed, ingredients_tags: ['pl:maka-pszenna'] }).mayHold).toEqual(unknown.mayHold);

  expect(read({ product_name: 'Chicken and prawn noodles' }).mayHold).toContain('shellfish');

  const sweets = { product_name: 'Fruit sweets', ingredients_tags: ['en:sugar', 'en:flavouring'] };
  expect(read(sweets).mayHold).toContain('meat');
  expect(read({ ...sweets, ingredients_analysis_tags: ['en:vegan'] }).mayHold).not.toContain('meat');
  const glutenFree = { product_name: 'Oats', ingredients_tags: ['en:oat'], labels_tags: ['en:no-gluten'] };
  expect(read(glutenFree)).toMatchObject({ holds: [], mayHold: [] });
  const contradictory = { ...glutenFree, allergens_tags: ['en:gluten'] };
  expect(read(contradictory)).toMatchObject({ holds: [], mayHold: ['gluten'] });
  const vegan = { ...listed, labels_tags: ['en:vegan'], allergens_tags: ['en:milk'] };
  expect(read(vegan)).toMatchObject({ holds: ['gluten'], mayHold: ['milk'] });
});

const nutriments = {
  'energy-kj_100g': 1046,
  carbohydrates_100g: 41,
  sugars_100g: 3.5,
  fiber_100g: 7,
  proteins_100g: 11,
  fat_100g: 3,
  'saturated-fat_100g': 0.5,
  salt_100g: 1,
};

test('nutrients that are missing, impossible or a text are dropped', () => {
  const product = { product_name: 'Wholemeal bread', nutriments };
  const { nutrients } = read(product);
  expect(nutrients).toMatchObject({ calories: 250, carbohydrate: 41, fibre: 7, sodium: 0.4 });
  // American labels count fibre as carbohydrate.
  expect(read({ ...product, countries_tags: ['en:united-states'] }).nutrients?.carbohydrate).toBe(34);
  for (const wrong of [
    { fat_100g: undefined },
    { fat_100g: '3' },
    { fat_100g: 130 },
    { sugars_100g: 50 },
    { 'energy-kcal_100g': 1046 },
    { fiber_100g: undefined },
  ]) {
    const bread = read({ ...product, nutriments: { ...nutriments, ...wrong } });
    expect(bread.nutrients).toBeUndefined();
    expect(scoreOf(bread, AVERAGE_BODY)).toBeUndefined();
  }
  // Labels may leave out the fibre of foods that have hardly any.
  const cheese = {
    'energy-kcal_100g': 416,
    carbohydrates_100g: 0.1,
    sugars_100g: 0.1,
    proteins_100g: 25.4,
    fat_100g: 34.9,
    'saturated-fat_100g': 21.7,
    salt_100g: 1.8,
  };
  expect(read({ product_name: 'Mature Cheddar', nutriments: cheese }).nutrients?.fibre).toBe(0);
});

test('offers 100 g of a product that is like no other food', () => {
  expect(read({ product_name: 'Sirop de bleuet' }).portions).toEqual([
    { name: '100 g', amount: 100, unit: 'g' },
  ]);
});

test.each([
  ['2 biscuits (25 g)', undefined, { amount: 25, unit: 'g' }],
  ['1 can (330 ml)', '330', { amount: 330, unit: 'ml' }],
  ['100 g', 100, { name: 'slice' }],
  ['60 servings (2940 g)', 2940, { name: 'slice' }],
])('offers the serving size “%s”', (serving_size, serving_quantity, portion) => {
  expect(read({ product_name: 'White bread', serving_size, serving_quantity }).portions[0]).toMatchObject(
    portion,
  );
});
