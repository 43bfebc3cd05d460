import { startBackend } from 'test/backend';

import { DietFilter, NutritionFilter, SearchCategory, TotalTimeFilter } from '~/domain/meal/edibles-filters';
import type { EdiblesSearchFilters } from '~/store/slices/edibles-search';

import { ediblesSearchEndpoints } from './endpoints';
import {
  transformEdibleTypeToAPI,
  transformFiltersToSearchAPI,
  transformSearchMutationResponse,
} from './transforms';
import type { EdiblesSearchRequest } from './types';

const filters: EdiblesSearchFilters = {
  nutrition: [NutritionFilter.HighProtein, NutritionFilter.PlantPowered],
  mealTypes: [],
  diet: DietFilter.Vegan,
  totalTime: TotalTimeFilter.LessThan45,
  category: SearchCategory.All,
  foodLists: ['KIV_ESSENTIALS'],
};

it('searches for foods, recipes or both, depending on the category', () => {
  const request = (category: SearchCategory) =>
    JSON.parse(JSON.stringify(transformFiltersToSearchAPI({ ...filters, category }, true)));
  const all_filters = { high_protein: true };
  const food_filters = { food_tags: ['KIV_ESSENTIALS'] };
  const recipe_filters = {
    include_ingredients: [],
    recipe_tags: [],
    meal_type_tag: [],
    diet_category: 'VEGAN',
    total_time_maximum: 45,
    is_plant_powered: true,
    include_templates: true,
  };
  expect(request('food')).toEqual({ all_filters, food_filters });
  expect(request('recipe')).toEqual({ all_filters, recipe_filters });
  expect(request('all')).toEqual({ all_filters, food_filters, recipe_filters });
  expect((['all', 'food', 'recipe'] as const).map(transformEdibleTypeToAPI)).toEqual([
    undefined,
    'FOOD',
    'RECIPE',
  ]);
});

it('reads a response with missing fields', () => {
  const record = { id: '1', name: 'Soup', score: null, photo_url: null };
  const content = [
    { ...record, edible_type: 'RECIPE' },
    { ...record, edible_type: 'DRINK' },
  ];
  expect(transformSearchMutationResponse({ results: { content } }).edibles).toMatchObject([
    { title: 'Soup', type: 'recipe', score: null, photoUrl: undefined },
    { type: 'food' },
  ]);
  expect(transformSearchMutationResponse({})).toMatchObject({
    edibles: [],
    pageNumber: 0,
    isLastPage: false,
  });
});

it('loads scored foods page by page, and searches again after a result was selected', async () => {
  const { store, log } = await startBackend('frank');
  const { searchWithEmbeddings, publishSearchResultSelectedEvent } = ediblesSearchEndpoints.endpoints;
  const request = (page: number): EdiblesSearchRequest => ({
    country: 'GB',
    search_term: 'milk',
    edible_type: 'FOOD',
    page,
    size: 10,
    source: 'FREEMIUM',
  });
  const search = (page: number) =>
    store.dispatch(searchWithEmbeddings.initiate({ searchRequest: request(page), withScores: true }));
  const [first, second] = await Promise.all([search(0).unwrap(), search(1).unwrap()]);
  expect(first).toMatchObject({ pageSize: 10, isFirstPage: true, isLastPage: false });
  expect(first.edibles).toHaveLength(10);
  expect(first.edibles.every(({ score, photoUrl }) => typeof score === 'number' && photoUrl)).toBe(true);
  expect(second).toMatchObject({ pageNumber: 1, isFirstPage: false });
  const shown = new Set(first.edibles.map(({ id }) => id));
  expect(second.edibles.some(({ id }) => shown.has(id))).toBe(false);

  const { searchId } = first;
  const searchResultSelectedDto = {
    search_id: searchId,
    selected_index: 0,
    selected_food_id: first.edibles[0]!.id,
  };
  await store
    .dispatch(publishSearchResultSelectedEvent.initiate({ country: 'GB', searchResultSelectedDto }))
    .unwrap();
  await Promise.all(store.dispatch(ediblesSearchEndpoints.util.getRunningQueriesThunk()));
  expect((await search(0).unwrap()).searchId).not.toBe(searchId);
  expect(log).toEqual([]);
});
