import { act, screen } from '@testing-library/react';
import userEvent from '@testing-library/user-event';
import { startBackend } from 'test/backend';
import { openScreen } from 'test/open-screen';

import { analyticsService } from '~/analytics/classic/analytics-service';
import { navigationRef } from '~/utils/navigation';

import { FoodAndRecipeSearchScreen } from './FoodAndRecipeSearchScreen';

test('a recipe that was found opens, and then appears in the recent searches', async () => {
  const { store } = await startBackend('rosa');
  const track = jest.spyOn(analyticsService, 'track');
  const leadsTo = ['SearchStack' as const];
  await openScreen({
    store,
    name: 'FoodAndRecipeSearchScreen',
    screen: FoodAndRecipeSearchScreen,
    leadsTo,
  });
  await screen.findByText('Start your search');
  await userEvent.type(screen.getByLabelText('Search recipes and foods'), 'lentil soup');
  await userEvent.click(await screen.findByText('Recipes'));
  await userEvent.click(await screen.findByText(/with lemon/));
  await screen.findByText('SearchStack');
  expect(navigationRef.getCurrentRoute()?.params).toMatchObject({ screen: 'RecipeDetails', flow: 'search' });
  expect(track).toHaveBeenCalledWith(
    expect.objectContaining({
      type: 'search_result_selected',
      search_filter: 'recipe',
      search_id: expect.any(String),
    }),
  );

  await act(async () => navigationRef.goBack());
  await userEvent.clear(screen.getByLabelText('Search recipes and foods'));
  await screen.findByText('Recent searches');
  screen.getByText(/with lemon/);
});
