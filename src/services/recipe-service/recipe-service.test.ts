import { startBackend } from 'test/backend';

import { recipeServiceEndpoints } from './endpoints';
import { isFoodPreference, totalRecipeTimeMaximum } from './filter-vocabulary';

const { foodTabCustomRecipeRails, searchRecipes } = recipeServiceEndpoints.endpoints;

test('recipes are searched under a filter, and a rail can be searched on with its own', async () => {
  const { store } = await startBackend('rosa');
  const search = (filter: object, searchTerm?: string) =>
    store.dispatch(searchRecipes.initiate({ filter, searchTerm, page: 0, size: 20, country: 'GB' })).unwrap();
  const quick = await search({ foodPreference: 'vegan', mealCategories: ['DINNER'], maximumTime: 30 }, '');
  expect(quick.recipes).toMatchObject([{ name: 'Tofu stir-fry with brown rice', score: expect.any(Number) }]);
  expect((await search({ nutritionTags: ['HIGH_PROTEIN'] }, 'salmon')).recipes).toHaveLength(1);

  const rails = await store
    .dispatch(
      foodTabCustomRecipeRails.initiate({
        country: 'GB',
        railDefinition: [{ rail_name: 'Something sweet', meal_tags: ['DESSERTS'] }],
      }),
    )
    .unwrap();
  expect(rails).toMatchObject([{ rail_name: 'Something sweet', rail_filters: { meal_tag: ['DESSERTS'] } }]);
  const { recipes } = await search({ mealCategories: rails[0]!.rail_filters.meal_tag });
  expect(recipes).toEqual(rails[0]!.recipes);
});

test('filter tags are read back', () => {
  const minutes = ['LESS_THAN_30_MINS', 'LESS_THAN_20_MINS', 'LESS_THAN_30'].map(totalRecipeTimeMaximum);
  expect(minutes).toEqual([30, undefined, undefined]);
  expect(['vegan', 'VEGAN'].map(isFoodPreference)).toEqual([true, false]);
});
