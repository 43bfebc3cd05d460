import { act, screen, waitFor } from '@testing-library/react';
import userEvent from '@testing-library/user-event';
import { signInAs, startBackend } from 'test/backend';
import { openScreen } from 'test/open-screen';

import { analyticsService } from '~/analytics/classic/analytics-service';
import { customRecipesApi } from '~/services/monolith/custom-recipes';
import { planningEndpoints } from '~/services/planning/endpoints';
import type { CustomRecipe } from '~/services/recipe-controller/types';
import { reloadTestingHistory } from '~/shared/member/reload-testing-history';
import { selectNotifications } from '~/store/slices/notifications';
import { createStore } from '~/store/store';
import { navigationRef } from '~/utils/navigation';
import { getPlanStartDate } from '~/utils/weeks';

import { AddToMealPlanButton } from './AddToMealPlanButton';
import { RecipeDetailsScreen } from './RecipeDetailsScreen';
import { UpdatedCustomRecipeScreen } from './UpdatedCustomRecipeScreen';

const SOUP = { id: 'red-lentil-soup-with-lemon', name: 'Red lentil soup', tags: ['snacks', 'lunch'] };

const { addFavouriteRecipe, updateCustomRecipe } = customRecipesApi.endpoints;
const { addRecipeToPlan, generateNewPlan, getPlanByStartDate } = planningEndpoints.endpoints;

async function start({ hasPlan, weekOffset }: { hasPlan: boolean; weekOffset?: number }) {
  const { store, control } = await startBackend('rosa');
  const week = { startDate: getPlanStartDate() };
  if (hasPlan) await store.dispatch(generateNewPlan.initiate(week)).unwrap();
  const Recipe = () => <AddToMealPlanButton recipe={SOUP} weekOffset={weekOffset} />;
  await openScreen({
    store,
    name: 'RecipeDetails',
    screen: Recipe,
    leadsTo: ['PlanLanding', 'Plan', 'HomeTabs'],
  });
  const read = getPlanByStartDate.initiate(week, { forceRefetch: true });
  return {
    store,
    control,
    toast: () => selectNotifications(store.getState())?.message.body,
    pressToast: () => act(async () => selectNotifications(store.getState())?.actions?.[0]?.action?.()),
    planned: async () => (await act(() => store.dispatch(read).unwrap()))?.planned_recipes ?? [],
  };
}

test('a recipe is added to the plan once, as the member’s own copy, and removed again', async () => {
  const track = jest.spyOn(analyticsService, 'track');
  const { control, toast, pressToast, planned } = await start({ hasPlan: true });
  await userEvent.click(await screen.findByText('Add to plan'));
  await screen.findByText('Add this recipe as a:');
  expect(screen.getByRole('radio', { name: 'Lunch' }).getAttribute('aria-checked')).toBe('true');
  await userEvent.click(screen.getByRole('radio', { name: 'Breakfast' }));

  await control({ fault: '500', path: '/plans/' });
  const confirm = () => screen.getAllByText('Add to plan').at(-1)!;
  await userEvent.click(confirm());
  await waitFor(() => expect(toast()).toBe('Sorry, something went wrong'));
  expect(await planned()).toEqual([]);

  await control({ fault: 'none' });
  await userEvent.click(await screen.findByText('Add to plan'));
  await screen.findByText('Add this recipe as a:');
  const button = confirm();
  await act(async () => {
    button.click();
    button.click();
  });
  await waitFor(() => expect(toast()).toBe('Recipe added to this week’s plan'));
  const [entry, ...others] = await planned();
  expect(others).toEqual([]);
  expect(entry).toMatchObject({ category: 'BREAKFAST', quantity_planned: 1 });
  expect(entry!.recipe_id).not.toBe(SOUP.id);
  // The copy isn't a recipe that the member has created.
  const events = track.mock.calls.map(([{ type }]) => type);
  expect(events).toContain('planning_recipe_added');
  expect(events).not.toContain('recipe_created');

  await userEvent.dblClick(await screen.findByText('Remove from plan'));
  await waitFor(() => expect(toast()).toBe('Recipe removed from your plan'));
  expect(await planned()).toEqual([]);
  expect(screen.queryByText('Add this recipe as a:')).toBeNull();

  // The link in the message works on other screens, too.
  await act(async () => navigationRef.navigate('HomeTabs'));
  await pressToast();
  await screen.findByText('Plan');
});

test.each([
  { name: 'RecipeDetails', screen: RecipeDetailsScreen },
  { name: 'UpdatedCustomRecipe', screen: UpdatedCustomRecipeScreen },
] as const)(
  'a shared recipe is planned as the page shows it, then the page shows its owner’s changes ($name)',
  async ({ name, screen: recipeScreen }) => {
    const kale = { id: 'kale', food: { id: 'kale', name: 'Kale' }, quantity: '150', unit: 'g' } as const;
    const stew: CustomRecipe = { id: 'stew', name: 'Stew', number_of_servings: 2, servings: [kale] };
    const { store } = await startBackend('wanda');
    const owner = createStore();
    await owner.dispatch(addFavouriteRecipe.initiate(stew)).unwrap();
    await signInAs('rosa');
    await reloadTestingHistory(store.dispatch);
    const week = { startDate: getPlanStartDate() };
    await store.dispatch(generateNewPlan.initiate(week)).unwrap();
    await openScreen({
      store,
      name,
      screen: recipeScreen,
      params: { recipeId: 'stew', shouldLoadRecipeOnMount: true },
    });
    await screen.findByText('Kale');
    await signInAs('wanda');
    await owner.dispatch(updateCustomRecipe.initiate({ ...stew, number_of_servings: 4 })).unwrap();
    await signInAs('rosa');

    const add = async () => {
      await userEvent.click(await screen.findByText('Add to plan'));
      await screen.findByText('Add this recipe as a:');
      await userEvent.click(screen.getAllByText('Add to plan').at(-1)!);
    };
    const readPlan = getPlanByStartDate.initiate(week, { forceRefetch: true });
    const servings = async () =>
      (await act(() => store.dispatch(readPlan).unwrap()))?.planned_recipes.map(
        (planned) => planned.original_number_of_servings,
      );
    await add();
    await waitFor(async () => expect(await servings()).toEqual([2]));
    await add();
    await screen.findByText('Remove from plan');
    expect(await servings()).toEqual([4]);
  },
);

test('members without a plan are led to the screen that creates one', async () => {
  await start({ hasPlan: false });
  await userEvent.click(await screen.findByText('Add to plan'));
  await userEvent.click(await screen.findByText('Start planning'));
  await screen.findByText('PlanLanding');
});

test('a recipe opened from this week’s plan is removed from this week only', async () => {
  const { store, planned, toast } = await start({ hasPlan: true, weekOffset: 0 });
  const nextWeek = { startDate: getPlanStartDate(1) };
  for (const week of [{ startDate: getPlanStartDate() }, nextWeek]) {
    const { id: planId } = await act(() => store.dispatch(generateNewPlan.initiate(week)).unwrap());
    const entry = { planId, ...week, recipeId: SOUP.id, category: 'LUNCH' } as const;
    await act(() => store.dispatch(addRecipeToPlan.initiate(entry)).unwrap());
  }
  await userEvent.dblClick(await screen.findByText('Remove from plan'));
  await waitFor(() => expect(toast()).toBe('Recipe removed from your plan'));
  expect(await planned()).toEqual([]);
  const next = getPlanByStartDate.initiate(nextWeek, { forceRefetch: true });
  expect((await act(() => store.dispatch(next).unwrap()))?.planned_recipes).toHaveLength(1);
});

test('if the plan can’t be loaded, the member isn’t told to create one', async () => {
  const { control, store } = await start({ hasPlan: true });
  await control({ fault: '500', path: '/plans' });
  act(() => void store.dispatch(planningEndpoints.util.resetApiState()));
  await userEvent.click(await screen.findByText('Add to plan'));
  const tryAgain = await screen.findByText('Try again');
  expect(screen.queryByText('Plan your week')).toBeNull();
  await control({ fault: 'none' });
  await userEvent.click(tryAgain);
  await screen.findByText('Add this recipe as a:');
});
