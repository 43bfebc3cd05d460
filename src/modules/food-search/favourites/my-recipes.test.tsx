import { act, screen, waitFor } from '@testing-library/react';
import { leaveUnanswered, startBackend } from 'test/backend';
import { openScreen } from 'test/open-screen';

import { customRecipesApi } from '~/services/monolith/custom-recipes';
import { setSearchTerm } from '~/store/slices/search';

import { MyRecipesScreen } from './MyRecipesScreen';

test('the search doesn’t say “No results” while recipes are still loading', async () => {
  const { store } = await startBackend('rosa');
  const stew = { id: 'stew', name: 'Stew', number_of_servings: 2, servings: [] };
  await store.dispatch(customRecipesApi.endpoints.addFavouriteRecipe.initiate(stew)).unwrap();
  const hearAgain = leaveUnanswered(({ url }) => url.includes('page=2'));
  await openScreen({ store, name: 'MyRecipes', screen: MyRecipesScreen });
  await screen.findByText('Stew');

  act(() => void store.dispatch(setSearchTerm('lasagne')));
  await waitFor(() => expect(screen.queryByText('Stew')).toBeNull());
  expect(screen.queryByText(/No results/)).toBeNull();
  hearAgain();
});
