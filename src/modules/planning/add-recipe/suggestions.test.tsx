import { act, renderHook, screen, waitFor } from '@testing-library/react';
import userEvent from '@testing-library/user-event';
import { Provider } from 'react-redux';
import { startBackend } from 'test/backend';
import { openScreen } from 'test/open-screen';

import { customRecipesApi } from '~/services/monolith/custom-recipes';
import { planningEndpoints } from '~/services/planning/endpoints';
import { recipeControllerEndpoints } from '~/services/recipe-controller/endpoints';
import { userDietPreferencesApi } from '~/services/user-diet-preferences/client';
import { userDietPreferencesEndpoints } from '~/services/user-diet-preferences/endpoints';
import { dispensableRootKeys } from '~/store/persistence';
import { rootKeysReset } from '~/utils/state-restored';
import { getPlanStartDate } from '~/utils/weeks';

import { PlanningBrowseRecipesRail } from './PlanningBrowseRecipesRail';
import { useSuggestionFilter } from './use-suggestion-filter';

test('suggestions suit the member’s diet, and there are none until it is known', async () => {
  const { store, control } = await startBackend('rosa');
  const { getPreferences, updatePreferences } = userDietPreferencesEndpoints.endpoints;
  await store.dispatch(getPreferences.initiate()).unwrap();
  await store.dispatch(updatePreferences.initiate({ diet: 'vegan' })).unwrap();
  const { result } = renderHook(() => useSuggestionFilter('LUNCH'), {
    wrapper: ({ children }) => <Provider store={store}>{children}</Provider>,
  });
  const forVegans = { mealCategories: ['LUNCH'], maximumTime: 30, foodPreference: 'vegan' };
  // Drops the stored data, as the error screen does before a restart.
  act(() => store.dispatch(rootKeysReset(dispensableRootKeys)));
  expect(result.current.currentData).toEqual(forVegans);

  // Simulates a new login while the service fails.
  await control({ fault: '500', path: '/diet-preferences' });
  act(() => store.dispatch(userDietPreferencesApi.util.resetApiState()));
  await waitFor(() => expect(result.current.error).toBeDefined());
  expect(result.current.currentData).toBeUndefined();
  await control({ fault: 'none' });
  act(() => void result.current.refetch());
  await waitFor(() => expect(result.current.currentData).toEqual(forVegans));
});

test('a planned suggestion can be removed even if it is no longer a favourite', async () => {
  const { store } = await startBackend('rosa');
  const { dispatch } = store;
  const { addRecipeToPlan, generateNewPlan } = planningEndpoints.endpoints;
  const { favouriteRecipe } = recipeControllerEndpoints.endpoints;
  const { setIsFavouriteCustomRecipe } = customRecipesApi.endpoints;
  const week = { startDate: getPlanStartDate() };
  const { id: planId } = await dispatch(generateNewPlan.initiate(week)).unwrap();
  const { id } = await dispatch(favouriteRecipe.initiate({ id: 'mushroom-ramen-with-tofu' })).unwrap();
  await dispatch(addRecipeToPlan.initiate({ planId, ...week, recipeId: id, category: 'DINNER' })).unwrap();
  await dispatch(setIsFavouriteCustomRecipe.initiate({ id, isFavourite: false })).unwrap();

  const filter = { mealCategories: ['DINNER'], maximumTime: 30 };
  const Rail = () => (
    <PlanningBrowseRecipesRail
      planCategory="DINNER"
      weekOffset={0}
      filter={filter}
      onSeeMoreSelected={() => undefined}
    />
  );
  await openScreen({ store, name: 'Plan', screen: Rail });
  await userEvent.click(await screen.findByLabelText('Remove from plan: Mushroom ramen with tofu'));
  await screen.findByLabelText('Add to plan: Mushroom ramen with tofu');
});
