import { act, screen, waitFor, within } from '@testing-library/react';
import userEvent from '@testing-library/user-event';
import { signInAs, startBackend } from 'test/backend';
import { openScreen } from 'test/open-screen';

import * as browser from '~/platform/browser/in-app-browser';
import { customRecipesApi } from '~/services/monolith/custom-recipes';
import { recipeControllerEndpoints } from '~/services/recipe-controller/endpoints';
import type { CustomRecipe } from '~/services/recipe-controller/types';
import { SearchStackContext } from '~/shared/search-stack/search-stack-context';
import { setRecipe } from '~/store/slices/recipe';
import { prepareRecipeToView } from '~/store/slices/recipe-edit';
import { createStore } from '~/store/store';
import { navigationRef } from '~/utils/navigation';

import { RecipeDetailsScreen } from './RecipeDetailsScreen';
import { UpdatedCustomRecipeScreen } from './UpdatedCustomRecipeScreen';

const { addFavouriteRecipe, getCustomRecipesById, listAllCustomRecipes, updateCustomRecipe } =
  customRecipesApi.endpoints;
const { favouriteRecipe } = recipeControllerEndpoints.endpoints;

async function open(
  recipeId: string,
  prepare?: (backend: Awaited<ReturnType<typeof startBackend>>) => unknown,
) {
  const backend = await startBackend('paula');
  await prepare?.(backend);
  await openScreen({
    store: backend.store,
    name: 'RecipeDetails',
    screen: RecipeDetailsScreen,
    params: { recipeId },
    leadsTo: ['SearchStack', 'FeedbackForm'],
  });
  return backend;
}

/** Adds the recipe to dinner. Returns the dish for which the app then asks how much the member ate. */
async function logDinner(store: Awaited<ReturnType<typeof startBackend>>['store']) {
  await userEvent.click(screen.getByText('Add to diary'));
  await userEvent.click(await screen.findByText('Dinner'));
  await userEvent.click(screen.getByText('Continue'));
  await screen.findByText('SearchStack');
  return store.getState().confirmableQuantityModal.confirmable?.dish;
}

test('a recipe can be scaled, added to the favourites and rated', async () => {
  const { store, log } = await open('three-bean-chilli', ({ store: { dispatch } }) =>
    dispatch(setRecipe({ id: 'three-bean-chilli', name: 'Chilli on its card', number_of_servings: 1 })),
  );
  await screen.findByText('Three-bean chilli');
  expect(screen.queryByText('Chilli on its card')).toBeNull();

  const amounts = () => screen.getAllByText(/ (g|ml)$/).map(({ textContent }) => parseFloat(textContent));
  const forSix = amounts();
  const fewer = screen.getByLabelText('Decrease');
  await userEvent.click(fewer);
  await userEvent.click(fewer);
  await userEvent.click(fewer);
  expect(amounts()).toEqual(forSix.map((amount) => amount / 2));

  await userEvent.click(screen.getByLabelText('Add to favorites'));
  await screen.findByLabelText('Remove from favorites');
  const kept = () => listAllCustomRecipes.select()(store.getState()).data;
  await waitFor(() =>
    expect(kept()).toMatchObject([
      {
        cloned_from_reference_recipe_id: 'three-bean-chilli',
        photo: { url: expect.stringContaining('/pictures/') },
        instructions_steps: expect.arrayContaining([{ instruction: expect.any(String) }]),
      },
    ]),
  );

  await userEvent.click(screen.getByLabelText('Great'));
  await screen.findByText('FeedbackForm');
  expect(navigationRef.getCurrentRoute()?.params).toMatchObject({
    typeformUrl: expect.stringMatching(/score=3&recipeId=three-bean-chilli&recipeName=Three-bean%20chilli/),
  });
  expect(log).toEqual([]);
});

test('a recipe that hasn’t fully loaded is still saved and logged with all its ingredients', async () => {
  const id = 'three-bean-chilli';
  const { promise: isLetGo, resolve: letGo } = Promise.withResolvers<void>();
  const { store } = await open(id, ({ store: { dispatch } }) => {
    dispatch(setRecipe({ id, name: 'Chilli on its card' }));
    const send = globalThis.fetch;
    globalThis.fetch = async (input, init) => {
      const request = new Request(input, init);
      if (request.url.includes(`/public/recipes/${id}`)) await isLetGo;
      return send(request);
    };
  });
  await userEvent.click(screen.getByLabelText('Add to favorites'));
  await userEvent.click(screen.getByText('Add to diary'));
  letGo();
  await userEvent.click(await screen.findByText('Dinner'));
  await userEvent.click(screen.getByText('Continue'));
  await screen.findByText('SearchStack');
  const whole = { name: 'Three-bean chilli', servings: expect.arrayContaining([expect.anything()]) };
  expect(store.getState().confirmableQuantityModal.confirmable?.dish).toMatchObject({ ...whole, serves: 6 });
  const readKept = listAllCustomRecipes.initiate(undefined, { forceRefetch: true });
  await waitFor(async () =>
    expect(await store.dispatch(readKept).unwrap()).toMatchObject([{ ...whole, number_of_servings: 6 }]),
  );
});

test('an imported recipe shows the original ingredient lines until it is scaled', async () => {
  const imported = {
    id: 'soup',
    name: 'Soup',
    origin: 'recipe_import',
    imported_from_url: 'https://www.soups.test/kale',
    number_of_servings: 4,
    servings: [
      { id: 'a', food: { id: 'kale' }, quantity: '200', unit: 'g', custom_display_text: 'a bunch of kale' },
    ],
    instructions_steps: [{ instruction: 'Boil it.' }],
  } as unknown as CustomRecipe;
  const { store } = await open('soup', ({ store: { dispatch } }) =>
    dispatch(addFavouriteRecipe.initiate(imported)).unwrap(),
  );

  await screen.findByText('a bunch of kale');
  screen.getByText('by soups.test');
  await userEvent.click(screen.getByLabelText('Increase'));
  expect(screen.queryByText('a bunch of kale')).toBeNull();
  screen.getByText('250 g');
  await userEvent.click(screen.getByText('Original'));
  within(screen.getByLabelText('Increase').parentElement!).getByText('4');
  expect(await logDinner(store)).toMatchObject({ serves: 4 });
});

test('a recipe that can’t be loaded has a button to go back', async () => {
  const { store, control } = await open('three-bean-chilli', ({ control }) => control({ fault: '500' }));
  await act(() => control({ fault: 'none' }));
  screen.getByLabelText('Go back');
  expect(store.getState().recipe.ids).toEqual([]);
});

test('a recipe opened with a link never shows the one that was viewed before', async () => {
  const soup = {
    id: 'soup',
    number_of_servings: 2,
    servings: [{ id: 'a', food: { id: 'kale', name: 'Kale' }, quantity: '200', unit: 'g' }],
    text_servings: [{ id: 'b', original_text: '1 star anise' }],
  } as unknown as CustomRecipe;
  const { store } = await startBackend('rosa');
  await store.dispatch(addFavouriteRecipe.initiate(soup)).unwrap();
  store.dispatch(prepareRecipeToView({ id: 'stew', name: 'Stew' }));
  await openScreen({
    store,
    name: 'UpdatedCustomRecipe',
    screen: UpdatedCustomRecipeScreen,
    params: { recipeId: 'soup', shouldLoadRecipeOnMount: true },
  });
  expect(screen.queryByText('Stew')).toBeNull();
  expect(await screen.findByRole('heading', { name: 'Kale' })).toBeTruthy();
  screen.getByText(/^Not counted.*: 1 star anise$/);
  await userEvent.click(screen.getByLabelText('Decrease'));
  screen.getByText('100 g');
  await userEvent.click(screen.getByLabelText('Remove from favorites'));
  await screen.findByLabelText('Add to favorites');
});

test('a logged recipe has the amounts for the number of people that the member cooked for', async () => {
  const { store } = await open('three-bean-chilli');
  await screen.findByText('Three-bean chilli');
  const amount = () => parseFloat(screen.getAllByText(/ g$/)[0]!.textContent);
  const forSix = amount();
  for (let people = 6; people > 2; people -= 1) await userEvent.click(screen.getByLabelText('Decrease'));
  const forTwo = amount();
  expect(forTwo).toBeCloseTo(forSix / 3, 0);
  const dish = await logDinner(store);
  expect(dish).toMatchObject({ serves: 2, created_from_recipe_id: 'three-bean-chilli' });
  expect(dish!.servings.map(({ quantity }) => Math.round(Number(quantity)))).toContain(Math.round(forTwo));
});

test('a member’s own recipe shows changes from another phone', async () => {
  const { store } = await startBackend('rosa');
  const soup: CustomRecipe = { id: 'soup', name: 'Soup', number_of_servings: 2, servings: [] };
  await store.dispatch(addFavouriteRecipe.initiate(soup)).unwrap();
  await store.dispatch(getCustomRecipesById.initiate({ id: 'soup' })).unwrap();
  await createStore()
    .dispatch(updateCustomRecipe.initiate({ ...soup, name: 'Better soup' }))
    .unwrap();
  await openScreen({
    store,
    name: 'UpdatedCustomRecipe',
    screen: UpdatedCustomRecipeScreen,
    params: { recipeId: 'soup' },
  });
  await screen.findByRole('heading', { name: 'Better soup' });
});

test('a saved copy no longer counts as the shared recipe after its owner has changed that', async () => {
  const stew: CustomRecipe = { id: 'stew', name: 'Stew', number_of_servings: 2, servings: [] };
  const { store } = await startBackend('wanda');
  const { dispatch } = createStore();
  await dispatch(addFavouriteRecipe.initiate(stew)).unwrap();
  await signInAs('rosa');
  await store.dispatch(favouriteRecipe.initiate({ id: 'stew' })).unwrap();
  await store.dispatch(listAllCustomRecipes.initiate()).unwrap();
  await signInAs('wanda');
  await dispatch(updateCustomRecipe.initiate({ ...stew, number_of_servings: 4 })).unwrap();
  await signInAs('rosa');
  const params = { recipeId: 'stew' };
  await openScreen({ store, name: 'RecipeDetails', screen: RecipeDetailsScreen, params });
  await screen.findByLabelText('Add to favorites');
});

test('the method tab of a member’s own recipe opens the website with the instructions', async () => {
  const openWebsite = jest.spyOn(browser, 'openInAppBrowser').mockResolvedValue();
  const soup: CustomRecipe = {
    id: 'soup',
    number_of_servings: 2,
    servings: [],
    instruction_url: 'https://soups.test/',
  };
  const { store } = await startBackend('rosa');
  await store.dispatch(addFavouriteRecipe.initiate(soup)).unwrap();
  await openScreen({
    store,
    name: 'UpdatedCustomRecipe',
    screen: UpdatedCustomRecipeScreen,
    params: { recipeId: 'soup' },
  });
  await userEvent.click(await screen.findByRole('tab', { name: 'Method' }));
  expect(openWebsite).toHaveBeenCalledWith('https://soups.test/', undefined);
  screen.getByRole('tab', { name: 'Ingredients', selected: true });
});

test('a recipe that was just created for the meal plan has a “Done” button as well', async () => {
  const { store } = await startBackend('rosa');
  const soup: CustomRecipe = { id: 'soup', name: 'Soup', number_of_servings: 2, servings: [] };
  await store.dispatch(addFavouriteRecipe.initiate(soup)).unwrap();
  await openScreen({
    store,
    name: 'UpdatedCustomRecipe',
    screen: () => (
      <SearchStackContext value={{ flow: 'meal-planning' }}>
        <UpdatedCustomRecipeScreen />
      </SearchStackContext>
    ),
    params: { recipeId: 'soup', isNewlyImported: true },
  });
  await screen.findByText('Add to plan');
  screen.getByText('Done');
});
