import { act, screen, waitFor } from '@testing-library/react';
import userEvent from '@testing-library/user-event';
import { startBackend } from 'test/backend';
import { openScreen } from 'test/open-screen';

import { customRecipesApi } from '~/services/monolith/custom-recipes';
import { planningEndpoints } from '~/services/planning/endpoints';
import { recipeControllerEndpoints } from '~/services/recipe-controller/endpoints';
import { selectHasSeenMealPlanOnboarding } from '~/store/slices/has-seen-ui';
import { selectNotifications } from '~/store/slices/notifications';
import { navigationRef } from '~/utils/navigation';
import { getPlanStartDate } from '~/utils/weeks';

import { SavedRecipeSelectionScreen } from './SavedRecipeSelectionScreen';

const { favouriteRecipe } = recipeControllerEndpoints.endpoints;
const { getPlanByStartDate } = planningEndpoints.endpoints;
const { setIsFavouriteCustomRecipe } = customRecipesApi.endpoints;

test('next week can be filled with saved recipes, and each can move to another meal', async () => {
  const { store, control } = await startBackend('rosa');
  const chilli = await store.dispatch(favouriteRecipe.initiate({ id: 'three-bean-chilli' })).unwrap();
  const slaw = await store.dispatch(favouriteRecipe.initiate({ id: 'red-cabbage-slaw' })).unwrap();
  await store.dispatch(setIsFavouriteCustomRecipe.initiate({ id: slaw.id, isFavourite: false })).unwrap();
  const recipeToAdd = { id: chilli.id, planCategory: 'DINNER', option: 'recipe-details' };
  await openScreen({
    store,
    name: 'SavedRecipeSelection',
    screen: SavedRecipeSelectionScreen,
    params: { source: 'planning_cycles', weekOffset: 1, recipeToAdd },
    leadsTo: ['Plan'],
  });
  const week = getPlanByStartDate.initiate({ startDate: getPlanStartDate(1) }, { forceRefetch: true });
  const planned = async () => (await act(() => store.dispatch(week).unwrap()))?.planned_recipes;
  const add = async () => {
    const button = await screen.findByLabelText('Add to plan: Three-bean chilli');
    await waitFor(() => expect(button.getAttribute('aria-disabled')).not.toBe('true'));
    await userEvent.click(button);
  };

  await control({ fault: '500', path: '/plans/' });
  await add();
  expect(screen.queryByText('Red cabbage slaw')).toBeNull();
  await waitFor(() => expect(selectNotifications(store.getState())?.message.body).toContain('“Three-bean…”'));
  await control({ fault: 'none' });
  await add();
  const moveToLunch = async () => {
    await userEvent.click(await screen.findByText('Dinner'));
    await userEvent.click(await screen.findByLabelText('Lunch'));
    await userEvent.click(screen.getByText('Save'));
  };
  await control({ fault: '500', path: '/plans/' });
  await moveToLunch();
  const refusal = 'We couldn’t change the meal. Please try again.';
  await waitFor(() => expect(selectNotifications(store.getState())?.message.body).toBe(refusal));
  await control({ fault: 'none' });
  await moveToLunch();
  await screen.findByText('Lunch');
  expect(await planned()).toMatchObject([{ recipe_id: chilli.id, category: 'LUNCH' }]);

  await userEvent.click(screen.getByText('Continue'));
  await screen.findByText('Plan');
  const { params } = navigationRef.getCurrentRoute()!;
  expect(params).toEqual({ source: 'planning_cycles', weekOffset: 1, recipeToAdd });
  expect(selectHasSeenMealPlanOnboarding(store.getState())).toBe(true);
});

test('the chosen week stays the same after Sunday', async () => {
  jest.useFakeTimers({ now: new Date(2027, 0, 17, 23, 59), advanceTimers: true });
  const { store } = await startBackend('rosa');
  await openScreen({
    store,
    name: 'SavedRecipeSelection',
    screen: SavedRecipeSelectionScreen,
    params: { source: 'planning_cycles', weekOffset: 0 },
    leadsTo: ['Plan'],
  });
  const button = await screen.findByRole('button', { name: 'Continue' });
  await waitFor(() => expect(button.getAttribute('aria-disabled')).not.toBe('true'));
  act(() => jest.advanceTimersByTime(2 * 60_000));
  await userEvent.click(button);
  await screen.findByText('Plan');
  expect(navigationRef.getCurrentRoute()?.params).toMatchObject({ weekOffset: -1 });
});
