import { startBackend } from 'test/backend';

import { ediblesSearchEndpoints } from '~/services/edibles-search/endpoints';

import { recipeServiceEndpoints } from './endpoints';
import { isFoodPreference, totalRecipeTimeMaximum } from './filter-vocabulary';

const { foodTabCustomRecipeRails, searchRecipes } = recipeServiceEndpoints.endpoints;

test('recipes can be searched with filters, including those of a rail', async () => {
  const { store } = await startBackend('rosa');
  const search = (filter: object, searchTerm?: string) =>
    store.dispatch(searchRecipes.initiate({ filter, searchTerm, page: 0, size: 20, country: 'GB' })).unwrap();
  const quick = await search(
    { foodPreference: 'vegan', mealCategories: ['DINNER'], maximumTime: 45 },
    'tofu',
  );
  expect(quick.recipes).toMatchObject([{ name: 'Tofu stir-fry with brown rice', score: expect.any(Number) }]);
  expect((await search({ nutritionTags: ['HIGH_PROTEIN'] }, 'salmon edamame')).recipes).toHaveLength(1);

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
  expect(recipes.slice(0, rails[0]!.recipes.length)).toEqual(rails[0]!.recipes);
});

test('the search for foods also finds recipes', async () => {
  const { store } = await startBackend('rosa');
  const search = async (searchRequest: object) => {
    const common = { country: 'GB' as const, page: 0, size: 50, source: 'CLASSIC' as const };
    const request = { searchRequest: { ...common, search_term: 'lentil', ...searchRequest } };
    const { edibles } = await store
      .dispatch(ediblesSearchEndpoints.endpoints.search.initiate(request))
      .unwrap();
    return edibles;
  };
  const all = await search({});
  expect(new Set(all.map(({ type }) => type))).toEqual(new Set(['food', 'recipe']));
  const vegan = { include_ingredients: [], meal_type_tag: [], recipe_tags: [], include_templates: false };
  const found = await search({ edible_type: 'RECIPE', recipe_filters: { ...vegan, diet_category: 'VEGAN' } });
  expect(found).toContainEqual(
    expect.objectContaining({ title: 'Red lentil soup with lemon', cookTime: 35 }),
  );
  expect(found.map(({ title }) => title)).not.toContain('White fish on green lentils');
});

test('the filter tags for time and diet are parsed', () => {
  const minutes = ['LESS_THAN_30_MINS', 'LESS_THAN_20_MINS', 'LESS_THAN_30'].map(totalRecipeTimeMaximum);
  expect(minutes).toEqual([30, undefined, undefined]);
  expect(['vegan', 'VEGAN'].map(isFoodPreference)).toEqual([true, false]);
});
