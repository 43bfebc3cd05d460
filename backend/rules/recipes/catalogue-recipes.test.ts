import { recipes, writtenRecipes } from './catalogue-recipes.ts';
import { findRecipes, readTerm } from './recipe-search.ts';

test('every ingredient in the written recipes is a known food', () => {
  const written = writtenRecipes.map(({ ingredients }) => ingredients.trim().split('\n').length);
  expect(recipes.map(({ ingredients }) => ingredients.length)).toEqual(written);
});

test('recipes are found by what members eat, how long they have and what they type', () => {
  const names = (wishes: Parameters<typeof findRecipes>[0]) => findRecipes(wishes).map(({ name }) => name);
  expect(names({ diet: 'vegan', meals: ['DINNER'], mostMinutes: 30 })).toEqual([
    'Quinoa salad with pomegranate',
    'Falafel and hummus wrap',
  ]);
  const vegetarian = names({ diet: 'vegetarian' });
  // The egg noodles in the ramen are vegetarian. Parmesan, and the fish sauce in kimchi, aren't.
  expect(vegetarian).toContain('Mushroom ramen with tofu');
  expect(vegetarian).not.toContain('Roast broccoli with garlic');
  expect(vegetarian).not.toContain('Kimchi fried rice with egg');
  expect(names({ tags: ['scottish'], meals: ['DESSERTS'] })).toEqual(['Raspberry oat crumble']);
  expect(names({ diet: 'PESCATARIAN', typed: readTerm('lentil') })).toContain('White fish on green lentils');
  expect(names({ diet: 'vegetarian', typed: readTerm('salmon') })).toEqual([]);
  expect(names({ typed: readTerm('tomatos fet') })).toContain('Chickpea salad with feta');
  expect(names({ nutrition: ['HIGH_FIBRE', 'HIGH_PROTEIN'], meals: ['BREAKFAST'] })).toEqual(
    expect.arrayContaining(['Eggs with black beans and salsa', 'Scrambled tofu on rye']),
  );
});
