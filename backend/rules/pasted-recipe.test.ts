import { readPastedRecipe } from './pasted-recipe.ts';

test('a page that was copied whole gives its ingredients, its portions and its method', () => {
  const pasted = [
    'Serves: 4-6',
    '400 g pasta',
    'For the sauce',
    '2 tins tomatoes',
    'To serve:',
    'parmesan, for 4 plates',
    'Method',
    'Boil the pasta for 10 minutes.',
  ];
  expect(readPastedRecipe(pasted)).toEqual({
    ingredients: ['400 g pasta', '2 tins tomatoes', 'parmesan, for 4 plates'],
    steps: ['Boil the pasta for 10 minutes.'],
    serves: 4,
  });
  expect(readPastedRecipe(['2 eggs'])).toEqual({ ingredients: ['2 eggs'], steps: [], serves: 1 });
});
