import { act, screen, waitFor } from '@testing-library/react';
import userEvent from '@testing-library/user-event';
import { startBackend } from 'test/backend';
import { openScreen } from 'test/open-screen';

import { setRecipeFilter } from '~/store/slices/browse';
import { selectNotifications } from '~/store/slices/notifications';
import { navigationRef } from '~/utils/navigation';

import { tagsOfFilter, toggleTag } from './filter-tags';
import { RecipeBrowseFiltersScreen } from './RecipeBrowseFiltersScreen';
import { RecipeBrowseScreen } from './RecipeBrowseScreen';
import { RecipeRailBrowseScreen } from './RecipeRailBrowseScreen';

test('recipes can be searched and filtered, and leaving the screen clears the filters', async () => {
  const { store, control } = await startBackend('rosa');
  await openScreen({
    store,
    name: 'RecipeBrowse',
    screen: RecipeBrowseScreen,
    leadsTo: ['HomeTabs', 'RecipeDetails', 'RecipeBrowseFilters'],
    cameFrom: 'HomeTabs',
  });
  const search = screen.getByPlaceholderText('Search dish or ingredient');
  await userEvent.type(search, 'sa');
  await screen.findByText('Type at least 3 characters to see results');
  await userEvent.type(search, 'lmon');
  await waitFor(() => expect(screen.queryByText('Type at least 3 characters to see results')).toBeNull());

  await userEvent.click(screen.getByText('Vegan'));
  await screen.findByText('Please try updating your search');
  await control({ fault: '500', path: 'recipes' });
  await userEvent.click(screen.getByText('Under 30 mins'));
  const toast = () => selectNotifications(store.getState())?.message.body;
  await waitFor(() => expect(toast()).toBe('Sorry, there was an error.'));
  expect(store.getState().browse.recipeFilter).toMatchObject({ foodPreference: 'vegan', maximumTime: 30 });
  await userEvent.click(screen.getByLabelText('Go back'));
  expect(store.getState().browse.recipeFilter).toEqual({});
});

test('changes on the filters screen only apply after a press on “See results”', async () => {
  const { store } = await startBackend('rosa');
  const before = { foodPreference: 'vegan', plantPowered: true };
  act(() => void store.dispatch(setRecipeFilter(before)));
  await openScreen({
    store,
    name: 'RecipeBrowseFilters',
    screen: RecipeBrowseFiltersScreen,
    leadsTo: ['RecipeBrowse'],
    cameFrom: 'RecipeBrowse',
  });
  await userEvent.click(screen.getByText('Breakfast'));
  await userEvent.click(screen.getByText('Lunch'));
  screen.getByText('Filters (3)');
  await userEvent.click(screen.getByText('Clear all'));
  screen.getByText('Filters');
  await userEvent.click(screen.getByText('Under 1 hour'));
  expect(store.getState().browse.recipeFilter).toEqual(before);
  await userEvent.click(screen.getByText('See results'));
  expect(store.getState().browse.recipeFilter).toEqual({ plantPowered: true, maximumTime: 60 });
});

test('pressing a tag selects it, deselects it or replaces another one', () => {
  const dinner = { mealCategories: ['DINNER'], foodPreference: 'vegan', maximumTime: 60 };
  expect(tagsOfFilter(dinner)).toEqual(['DINNER', 'VEGAN', 'LESS_THAN_60_MINS']);
  expect(
    ['DINNER', 'VEGAN', 'VEGETARIAN', 'LESS_THAN_30_MINS', 'HIGH_FIBRE'].map((tag) => toggleTag(dinner, tag)),
  ).toEqual([
    { mealCategories: [] },
    { foodPreference: undefined },
    { foodPreference: 'vegetarian' },
    { maximumTime: 30 },
    { nutritionTags: ['HIGH_FIBRE'] },
  ]);
});

test('a rail can be loaded again after an error, and its recipes open with their position in it', async () => {
  const { store, control } = await startBackend('rosa');
  await control({ fault: '500', path: 'recipes/search' });
  await openScreen({
    store,
    name: 'RecipeRailBrowse',
    screen: RecipeRailBrowseScreen,
    params: {
      railName: 'Something sweet',
      railRank: 2,
      railFilters: { country: 'GB', meal_tag: ['DESSERTS'] },
      source: 'foods-tab',
    },
    leadsTo: ['RecipeDetails'],
  });
  await screen.findByText('No recipes available');
  await control({ fault: 'none' });
  await userEvent.click(screen.getByText('Retry'));
  await userEvent.click(await screen.findByText('Baked apples with hazelnuts'));
  expect(navigationRef.getCurrentRoute()?.params).toMatchObject({
    recipeId: 'baked-apples-with-hazelnuts',
    foodsTabContextValues: { railRank: 2, recipeRank: expect.any(Number), foodsTabSource: 'list' },
  });
});
