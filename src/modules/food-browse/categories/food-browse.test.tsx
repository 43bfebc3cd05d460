import { screen, waitFor } from '@testing-library/react';
import userEvent from '@testing-library/user-event';
import { startBackend } from 'test/backend';
import { openScreen } from 'test/open-screen';

import { foodBrowseApi } from '~/services/monolith/food-browse';
import { reloadTestingHistory } from '~/shared/member/reload-testing-history';
import { navigationRef } from '~/utils/navigation';

import { FoodBrowseScreen } from './FoodBrowseScreen';

async function openCategory(type: 'foods' | 'recipes', search_name: string, name: string) {
  const { store, control } = await startBackend('rosa');
  await reloadTestingHistory(store.dispatch);
  await openScreen({
    store,
    name: 'FoodBrowse',
    screen: FoodBrowseScreen,
    params: { type, category: { search_name, name } },
    leadsTo: ['FoodDetails', 'RecipeDetails'],
  });
  return { store, control };
}

test('the diet filter stays when the meal changes, and a recipe of the new meal opens', async () => {
  const { store } = await openCategory('recipes', 'dinner', 'Dinner');
  await screen.findByText('Beef and root vegetable stew');
  await userEvent.click(screen.getByLabelText('Filters'));
  await userEvent.click(await screen.findByText('Vegan'));
  await waitFor(() => expect(screen.queryByText('Beef and root vegetable stew')).toBeNull());
  await screen.findByText('Tofu stir-fry with brown rice');

  await userEvent.click(await screen.findByRole('tab', { name: 'Breakfast' }));
  await userEvent.click(await screen.findByText('Scrambled tofu on rye'));
  expect(screen.queryByText('Green shakshuka')).toBeNull();
  expect(navigationRef.getCurrentRoute()).toMatchObject({
    name: 'RecipeDetails',
    params: { recipeId: 'scrambled-tofu-on-rye', source: 'browse' },
  });
  expect(store.getState().recipe.entities['scrambled-tofu-on-rye']).toBeDefined();
});

test('lists the foods that are good for this member’s gut', async () => {
  await openCategory('foods', 'vegetables', 'Vegetables');
  await screen.findByText('Broccoli');
  await userEvent.click(await screen.findByRole('tab', { name: 'Gut boosters' }));
  await waitFor(() => expect(screen.queryByText('Broccoli')).toBeNull());
  const [first] = await screen.findAllByRole('button', { name: /score/i });
  await userEvent.click(first!);
  expect(navigationRef.getCurrentRoute()?.name).toBe('FoodDetails');
});

test('requests a page of recipes again after an error', async () => {
  const { store, control } = await startBackend('rosa');
  const { initiate } = foodBrowseApi.endpoints.getRecipesByMealType;
  const argument = { mealType: 'all-meals', withScores: true };
  const next = () => store.dispatch(initiate(argument, { direction: 'forward' }));
  await store.dispatch(initiate(argument));
  await control({ fault: '500', path: 'reference-recipes' });
  expect((await next()).isError).toBe(true);

  await control({ fault: 'none' });
  await next();
  const { data, hasNextPage } = await next();
  const ids = data!.pages.flatMap(({ results }) => results.map(({ id }) => id));
  expect(new Set(ids).size).toBe(data!.pages[0]!.count);
  expect(hasNextPage).toBe(false);
});

test('“Try again” loads the next page if it failed', async () => {
  const { control } = await openCategory('recipes', 'all-meals', 'All meals');
  await screen.findByText('Overnight oats with berries');
  await control({ fault: '500', path: 'reference-recipes' });
  // The first page has few vegan recipes, so the list requests the next one.
  await userEvent.click(screen.getByLabelText('Filters'));
  await userEvent.click(await screen.findByText('Vegan'));
  const tryAgain = await screen.findByText('Try again');
  await control({ fault: 'none' });
  await userEvent.click(tryAgain);
  await screen.findByText('Ratatouille with white beans');
});
