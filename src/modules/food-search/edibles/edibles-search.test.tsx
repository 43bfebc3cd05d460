import { act, screen, within } from '@testing-library/react';
import userEvent from '@testing-library/user-event';
import { leaveUnanswered, startBackend } from 'test/backend';
import { openScreen } from 'test/open-screen';

import { analyticsService } from '~/analytics/classic/analytics-service';
import { recipeControllerEndpoints } from '~/services/recipe-controller/endpoints';
import { FavFoodsSelectors } from '~/store/slices/favourites';
import { selectEdiblesSearchFilters, updateSearchFilters } from '~/store/slices/edibles-search';
import { selectNotifications } from '~/store/slices/notifications';
import { navigationRef } from '~/utils/navigation';

import { EdiblesSearchFiltersScreen } from './EdiblesSearchFiltersScreen';
import { EdiblesSearchScreen } from './EdiblesSearchScreen';

async function openSearch(params: object = {}) {
  const { store, control } = await startBackend('rosa');
  await openScreen({
    store,
    name: 'EdiblesSearch',
    screen: EdiblesSearchScreen,
    params: { analytics: { source: 'foods-tab' }, ...params },
    leadsTo: ['SearchStack', 'EdiblesSearchFilters'],
  });
  return { store, control, field: screen.getByLabelText('Search recipes and foods') };
}

test('the search finds a food, adds it to the favourites and opens it', async () => {
  const { store, field } = await openSearch();
  await screen.findByText('Start your search');
  await userEvent.type(field, 'lentil');
  const food = await screen.findByLabelText(/^Green lentils/);
  const row = within(food.parentElement!.parentElement!);
  await userEvent.click(row.getByLabelText('Add to favorites, Green lentils'));
  await row.findByLabelText('Remove from favorites, Green lentils');
  expect(FavFoodsSelectors.selectIds(store.getState())).toEqual(['green-lentils']);

  await userEvent.clear(field);
  await screen.findByText('Start your search');
  await userEvent.type(field, 'lentil');
  await userEvent.click(await screen.findByLabelText(/^Green lentils/));
  await screen.findByText('SearchStack');
  expect(navigationRef.getCurrentRoute()?.params).toMatchObject({
    screen: 'FoodDetails',
    params: { foodId: 'green-lentils', sourceOrigin: 'search_edibles' },
  });

  // Presses the button of the message about the new favourite, which is still shown.
  act(() => selectNotifications(store.getState())?.actions?.[0]?.action?.());
  expect(navigationRef.getCurrentRoute()?.params).toMatchObject({ screen: 'MyFavouriteFoods' });
});

test('a favourite recipe opens as the member’s own copy, which they can edit', async () => {
  const { store, field } = await openSearch();
  const { favouriteRecipe } = recipeControllerEndpoints.endpoints;
  const copy = await store.dispatch(favouriteRecipe.initiate({ id: 'three-bean-chilli' })).unwrap();
  await userEvent.type(field, 'three-bean');
  await screen.findByLabelText('Remove from favorites, Three-bean chilli');
  await userEvent.click(screen.getByLabelText(/^Three-bean chilli/));
  await screen.findByText('SearchStack');
  expect(navigationRef.getCurrentRoute()?.params).toMatchObject({
    screen: 'UpdatedCustomRecipe',
    params: { recipeId: copy.id },
  });
});

test('a new favourite opens from the catalogue until the member’s copy is saved', async () => {
  const { field } = await openSearch();
  leaveUnanswered(({ url }) => url.endsWith('/favourite'));
  await userEvent.type(field, 'three-bean');
  await userEvent.click(await screen.findByLabelText('Add to favorites, Three-bean chilli'));
  await screen.findByLabelText('Remove from favorites, Three-bean chilli');
  await userEvent.click(screen.getByLabelText(/^Three-bean chilli/));
  await screen.findByText('SearchStack');
  expect(navigationRef.getCurrentRoute()?.params).toMatchObject({ screen: 'RecipeDetails' });
});

test('a failed search can be tried again, and clearing the filters also clears the term but keeps the tab', async () => {
  const { control, field } = await openSearch();
  await control({ fault: '500', path: 'search' });
  await userEvent.type(field, 'lentil');
  const again = await screen.findByText('Try again');
  expect(screen.queryByText('There are no relevant results')).toBeNull();
  await control({ fault: 'none' });
  await userEvent.click(again);
  await screen.findByLabelText(/^Green lentils/);

  await userEvent.click(screen.getByRole('tab', { name: 'Recipe' }));
  await userEvent.clear(field);
  await userEvent.type(field, 'qqqqqqqq');
  await userEvent.click(await screen.findByText('Clear filters'));
  await screen.findByText('Start your search');
  expect(field).toHaveProperty('value', '');
  await userEvent.type(field, 'lentil');
  await screen.findByLabelText(/^Red lentil soup/);
  expect(screen.queryByLabelText(/^Green lentils/)).toBeNull();
});

test('quick filters narrow the search, and a new diet replaces the old one', async () => {
  const filters = { diet: 'VEGETARIAN', nutrition: ['HIGH_FIBRE'] };
  const { store } = await openSearch({ searchRequest: { searchTerm: 'lentil', filters } });
  await screen.findByText('Red lentil soup with lemon');
  expect(screen.queryByText('Green lentils')).toBeNull();
  await userEvent.click(screen.getByText('Vegan'));
  expect(selectEdiblesSearchFilters(store.getState()).diet).toBe('VEGAN');
  await userEvent.click(screen.getByText('Vegan'));
  await screen.findByText('Green lentils');
  expect(selectEdiblesSearchFilters(store.getState())).toMatchObject({ ...filters, diet: undefined });
});

test('the filters screen shows, reports and clears the chosen filters', async () => {
  const { store } = await startBackend('rosa');
  store.dispatch(
    updateSearchFilters({ category: 'recipe', nutrition: ['HIGH_FIBRE'], foodLists: ['KIV_ESSENTIALS'] }),
  );
  const track = jest.spyOn(analyticsService, 'track');
  await openScreen({
    store,
    name: 'EdiblesSearchFilters',
    screen: EdiblesSearchFiltersScreen,
    params: { selectedCategory: 'recipe' },
  });
  const reports = () => track.mock.calls.filter(([{ type }]) => type === 'edibles_search_filter_updated');
  await screen.findByText('Filters (1)');
  expect(reports()).toHaveLength(4);
  expect(screen.queryByText('Fermented')).toBeNull();

  await userEvent.click(screen.getByText('Vegan'));
  await userEvent.click(screen.getByText('Vegan'));
  await screen.findByText('Filters (2)');
  await userEvent.click(screen.getByText('Clear all'));
  await screen.findByText('Filters');
  await act(async () => undefined);
  expect(selectEdiblesSearchFilters(store.getState())).toEqual({
    category: 'recipe',
    nutrition: [],
    mealTypes: [],
    foodLists: [],
  });
  expect(screen.queryAllByRole('button', { pressed: true })).toHaveLength(0);
});
