import { waitFor } from '@testing-library/react';
import { startBackend } from 'test/backend';

import { customRecipesApi } from '~/services/monolith/custom-recipes';
import { planningEndpoints } from '~/services/planning/endpoints';

import { recipeControllerEndpoints } from './endpoints';
import type { CustomRecipe } from './types';

const { addFavouriteRecipe, listAllCustomRecipes, patchCustomRecipe, setIsFavouriteCustomRecipe } =
  customRecipesApi.endpoints;
const { batchGetRecipesById, favouriteRecipe, getByFoodParent, getByRecipeId, getCustomRecipes } =
  recipeControllerEndpoints.endpoints;

const CHILLI = 'three-bean-chilli';
const soup: CustomRecipe = {
  id: 'my-soup',
  name: 'My soup',
  number_of_servings: 2,
  servings: [{ id: 'kale', food: { id: 'kale', name: 'Kale' }, quantity: '200', unit: 'g', eaten: '1.0' }],
  text_servings: [{ id: 'line', original_text: 'a secret' }],
} as unknown as CustomRecipe;

async function startWithLists() {
  const { store, control, log } = await startBackend('rosa');
  const { dispatch } = store;
  const page = { page: 1, withScores: true };
  await dispatch(listAllCustomRecipes.initiate());
  await dispatch(getCustomRecipes.initiate(page));
  const all = () => listAllCustomRecipes.select()(store.getState()).data;
  const paged = () => getCustomRecipes.select(page)(store.getState()).data;
  const names = () => ({ all: all()?.map(({ name }) => name), paged: paged()?.map(({ name }) => name) });
  return { store, dispatch, control, log, all, paged, names };
}

test('a saved recipe appears in all lists, and changes to it appear everywhere', async () => {
  const { store, dispatch, names, paged, log } = await startWithLists();
  const saving = dispatch(addFavouriteRecipe.initiate(soup));
  expect(names().all).toEqual(['My soup']);
  await saving.unwrap();
  await waitFor(() => expect(names()).toEqual({ all: ['My soup'], paged: ['My soup'] }));
  expect(paged()?.[0]).toMatchObject({ is_favourite: true, text_servings: soup.text_servings });

  const { generateNewPlan, addRecipeToPlan, getLatestPlan, getPlanByStartDate } = planningEndpoints.endpoints;
  const { id: planId, start_date: startDate } = await dispatch(generateNewPlan.initiate({})).unwrap();
  const planned = { planId, startDate, recipeId: soup.id, category: 'LUNCH' as const };
  await dispatch(addRecipeToPlan.initiate(planned)).unwrap();
  await dispatch(getLatestPlan.initiate());
  await dispatch(getPlanByStartDate.initiate({ startDate }));
  await dispatch(getByRecipeId.initiate({ id: soup.id }));
  await dispatch(patchCustomRecipe.initiate({ id: soup.id, name: 'Green soup' })).unwrap();
  await waitFor(() => expect(names()).toEqual({ all: ['Green soup'], paged: ['Green soup'] }));
  const byId = () => getByRecipeId.select({ id: soup.id })(store.getState()).data?.name;
  await waitFor(() => expect(byId()).toBe('Green soup'));
  const inPlans = () =>
    [getLatestPlan.select(), getPlanByStartDate.select({ startDate })].map(
      (select) => select(store.getState()).data?.planned_recipes[0]?.name,
    );
  await waitFor(() => expect(inPlans()).toEqual(['Green soup', 'Green soup']));
  expect(log).toEqual([]);
});

test('favourites change immediately, and change back if the service refuses', async () => {
  const { dispatch, control, all, paged } = await startWithLists();
  const copying = dispatch(favouriteRecipe.initiate({ id: CHILLI }));
  expect(all()).toEqual([{ id: CHILLI, is_favourite: true }]);
  const copy = await copying.unwrap();
  expect(copy).toMatchObject({ cloned_from_reference_recipe_id: CHILLI, is_favourite: true });
  await waitFor(() => expect(paged()?.map(({ id }) => id)).toEqual([copy.id]));
  await waitFor(() => expect(all()?.map(({ id }) => id)).toEqual([copy.id]));

  const unsave = { id: copy.id, isFavourite: false };
  await dispatch(setIsFavouriteCustomRecipe.initiate(unsave)).unwrap();
  await waitFor(() => expect(paged()?.[0]?.is_favourite).toBe(false));

  await control({ fault: '500', path: 'recipe' });
  const refused = [
    dispatch(favouriteRecipe.initiate({ id: 'red-cabbage-slaw' })),
    dispatch(addFavouriteRecipe.initiate(soup)),
    dispatch(setIsFavouriteCustomRecipe.initiate({ id: copy.id, isFavourite: true })),
  ];
  expect(all()).toHaveLength(3);
  await Promise.all(refused);
  await waitFor(() => expect(all()).toMatchObject([{ id: copy.id, is_favourite: false }]));
});

test('recipes can be loaded by id, several at once, or by an ingredient', async () => {
  const { store } = await startBackend('paula');
  const chilli = await store.dispatch(getByRecipeId.initiate({ id: CHILLI, withScores: true })).unwrap();
  expect(chilli).toMatchObject({ number_of_servings: 6, total_time_mins: 55 });
  expect(chilli.score).toMatchObject({
    score: expect.any(Number),
    scored_nutrition: { fibre: expect.any(Number) },
  });
  const ids = [CHILLI, 'no-such-recipe'];
  const { recipes } = await store.dispatch(batchGetRecipesById.initiate({ ids })).unwrap();
  expect(Object.keys(recipes)).toEqual([CHILLI]);
  const withFood = (foodId: string) => store.dispatch(getByFoodParent.initiate({ foodId })).unwrap();
  const withLentils = await withFood('green-lentils');
  // Recipes that contain raw mince are found, too.
  expect(await withFood('beef-mince')).not.toEqual([]);
  expect(withLentils.map(({ name }) => name)).toContain('White fish on green lentils');
});
