import { CommonActions } from '@react-navigation/native';
import { act, screen, waitFor } from '@testing-library/react';
import userEvent from '@testing-library/user-event';
import { leaveUnanswered, startBackend } from 'test/backend';
import { openScreen } from 'test/open-screen';

import type { PlainServing } from '~/domain/meal/serving';
import { settings } from '~/platform/settings';
import { customRecipesApi } from '~/services/monolith/custom-recipes';
import { DialogHost } from '~/shared/dialogs/DialogHost';
import { isFavouriteCopyOf } from '~/shared/favourites/favourite-recipes';
import { hasRecipeBeenEdited } from '~/shared/recipes/custom-recipe';
import { selectNotifications } from '~/store/slices/notifications';
import {
  createDraftRecipe,
  insertServingToRecipe,
  keepUnsavedRecipe,
  prepareRecipeToView,
  removeServingFromRecipe,
} from '~/store/slices/recipe-edit';
import { createStore } from '~/store/store';
import { navigationRef } from '~/utils/navigation';

import { ImportRecipeFromUrlScreen } from '../import/ImportRecipeFromUrlScreen';
import { UpdatedCustomRecipeEditScreen } from './UpdatedCustomRecipeEditScreen';

const { addFavouriteRecipe, getCustomRecipesById, listAllCustomRecipes, patchCustomRecipe } =
  customRecipesApi.endpoints;

const stew = { id: 'stew', name: 'Stew', number_of_servings: 2, servings: [] };
const kale: PlainServing = { id: 'a', food: { id: 'kale', name: 'Kale' }, quantity: '200', unit: 'g' };
const crisps: PlainServing = { ...kale, id: 'b', food: { id: 'crisps', name: 'Crisps' } };

test('viewing another recipe doesn’t change the one in the editor', async () => {
  const { store } = await startBackend('rosa');
  store.dispatch(createDraftRecipe());
  store.dispatch(insertServingToRecipe({ serving: kale }));
  const inEdit = () => store.getState().recipeEdit;
  await openScreen({
    store,
    name: 'UpdatedCustomRecipeEdit',
    screen: UpdatedCustomRecipeEditScreen,
    params: { isNewRecipe: true },
    leadsTo: ['UpdatedCustomRecipe'],
  });
  await waitFor(() => expect(inEdit().score?.score).toBeGreaterThan(0));
  const { id } = inEdit().recipe;
  await userEvent.type(screen.getByLabelText('Recipe name input'), 'Green soup');

  act(() => navigationRef.dispatch(CommonActions.navigate('UpdatedCustomRecipe', { recipeId: 'stew' })));
  act(() => void store.dispatch(prepareRecipeToView(stew)));
  expect(inEdit().score).toBeUndefined();
  act(() => navigationRef.goBack());
  expect(inEdit().recipe).toMatchObject({ id, servings: [kale] });
  expect(screen.getByLabelText('Recipe name input')).toHaveProperty('value', 'Green soup');
  await waitFor(() => expect(inEdit().score?.score).toBeGreaterThan(0));
});

/** Opens the editor for a stored recipe that has no name. */
async function editGreens(cameFrom: 'MyRecipes' | 'UpdatedCustomRecipe' = 'MyRecipes') {
  const { store } = await startBackend('rosa');
  const greens = {
    id: 'greens',
    number_of_servings: 2,
    servings: [kale],
    cloned_from_reference_recipe_id: 'green-bowl',
  };
  const original = await store.dispatch(addFavouriteRecipe.initiate(greens)).unwrap();
  store.dispatch(prepareRecipeToView(original));
  await openScreen({
    store,
    name: 'UpdatedCustomRecipeEdit',
    screen: () => (
      <>
        <UpdatedCustomRecipeEditScreen />
        <DialogHost />
      </>
    ),
    params: { isNewRecipe: false, original },
    leadsTo: [cameFrom],
    cameFrom,
  });
  return store;
}

test('a recipe without a name is saved with the names of its foods, and other unsaved recipes are kept', async () => {
  const store = await editGreens();
  store.dispatch(keepUnsavedRecipe({ recipe: stew, isNewRecipe: true }));
  await userEvent.click(screen.getByText('Save recipe'));
  await userEvent.click(await screen.findByText('Update existing recipe'));
  await screen.findByText('MyRecipes');
  const stored = await store.dispatch(listAllCustomRecipes.initiate()).unwrap();
  expect(stored).toMatchObject([{ id: 'greens', name: 'Kale' }]);
  const { recipe, unsavedRecipes } = store.getState().recipeEdit;
  expect(Object.keys(unsavedRecipes)).toEqual(['stew']);
  // The next edit starts without unsaved changes.
  const originalRecipe = await store.dispatch(getCustomRecipesById.initiate({ id: 'greens' })).unwrap();
  expect(hasRecipeBeenEdited({ originalRecipe, compareTo: recipe })).toBe(false);
});

test('after “Create new recipe”, the page below shows the new recipe, which isn’t a copy of the first original', async () => {
  const store = await editGreens('UpdatedCustomRecipe');
  const [page] = navigationRef.getRootState()!.routes;
  const imported = CommonActions.setParams({ recipeId: 'greens', isNewlyImported: true });
  act(() => navigationRef.dispatch({ ...imported, source: page!.key }));
  await userEvent.click(screen.getByText('Save recipe'));
  await userEvent.click(await screen.findByText('Create new recipe'));
  await screen.findByText('UpdatedCustomRecipe');
  const { params } = navigationRef.getCurrentRoute()!;
  expect(params).toEqual({ recipeId: expect.not.stringMatching('greens'), isNewlyImported: true });
  const own = await store.dispatch(listAllCustomRecipes.initiate(undefined, { forceRefetch: true })).unwrap();
  expect(own).toHaveLength(2);
  expect(own.filter(isFavouriteCopyOf('green-bowl'))).toMatchObject([{ id: 'greens' }]);
});

/**
 * Waits until the recipe is saved, because the button ignores presses until then. A search by role takes so long in this
 * large screen that the button would stay busy on a slow computer.
 */
const findSaveButton = () => screen.findByText('Save recipe', { selector: '[aria-busy=false] *' });

/** Delays the next request that saves a recipe. Call the returned function to send it. */
function holdNextChange() {
  const send = globalThis.fetch;
  const { promise, resolve } = Promise.withResolvers<void>();
  globalThis.fetch = async (input, init) => {
    const request = new Request(input, init);
    if (request.method === 'GET' || !request.url.includes('/custom-recipes/')) return send(request);
    globalThis.fetch = send;
    await promise;
    return send(request);
  };
  return resolve;
}

test('changes made while a recipe is being saved stay in the editor and are saved with the next press', async () => {
  const store = await editGreens();
  const save = async () => {
    await userEvent.click(await findSaveButton());
    await userEvent.click(await screen.findByText('Update existing recipe'));
  };
  const letGo = holdNextChange();
  await userEvent.type(screen.getByLabelText('Recipe name input'), ' soup');
  await save();
  act(() => void store.dispatch(insertServingToRecipe({ serving: crisps })));
  letGo();
  await waitFor(() => expect(selectNotifications(store.getState())?.message.body).toBe('Recipe updated.'));
  const { recipe, unsavedRecipes } = store.getState().recipeEdit;
  expect(recipe.servings).toMatchObject([{ id: 'a' }, { id: 'b' }]);
  expect(Object.keys(unsavedRecipes)).toEqual(['greens']);

  await save();
  await screen.findByText('MyRecipes');
  const stored = await store.dispatch(listAllCustomRecipes.initiate()).unwrap();
  expect(stored).toMatchObject([{ name: 'Kale soup', servings: [{ id: 'a' }, { id: 'b' }] }]);
  expect(store.getState().recipeEdit.unsavedRecipes).toEqual({});
});

test('changes made while a new recipe is being created are saved in that recipe', async () => {
  const store = await editGreens('UpdatedCustomRecipe');
  const letGo = holdNextChange();
  await userEvent.click(screen.getByText('Save recipe'));
  await userEvent.click(await screen.findByText('Create new recipe'));
  act(() => void store.dispatch(insertServingToRecipe({ serving: crisps })));
  letGo();
  await userEvent.click(await findSaveButton());
  await screen.findByText('UpdatedCustomRecipe');
  const own = await store.dispatch(listAllCustomRecipes.initiate(undefined, { forceRefetch: true })).unwrap();
  expect(own.map(({ servings }) => servings?.map(({ food }) => food?.id))).toEqual([
    ['kale'],
    ['kale', 'crisps'],
  ]);
});

test('a removed food stays removed, even if the response to adding it was lost', async () => {
  const store = await editGreens();
  const send = globalThis.fetch;
  globalThis.fetch = async (input, init) => {
    const request = new Request(input, init);
    const answer = await send(request);
    if (request.method !== 'PUT') return answer;
    globalThis.fetch = send;
    throw new TypeError('Failed to fetch');
  };
  const save = async () => {
    await userEvent.click(screen.getByText('Save recipe'));
    await userEvent.click(await screen.findByText('Update existing recipe'));
  };
  act(() => void store.dispatch(insertServingToRecipe({ serving: crisps })));
  await save();
  await waitFor(() => expect(selectNotifications(store.getState())).not.toBeNull());
  const place = store.getState().recipeEdit.recipe.servings!.findIndex(({ id }) => id === 'b');
  act(() => void store.dispatch(removeServingFromRecipe(place)));
  await userEvent.click(screen.getByLabelText('Go back'));
  await userEvent.click(await screen.findByText('Keep editing'));
  await save();
  await screen.findByText('MyRecipes');
  const stored = getCustomRecipesById.initiate({ id: 'greens' }, { forceRefetch: true });
  expect((await store.dispatch(stored).unwrap()).servings?.map(({ id }) => id)).toEqual(['a']);
});

test('saving a recipe keeps changes from another phone', async () => {
  const store = await editGreens();
  const elsewhere = { id: 'greens', number_of_servings: 4, servings: [{ ...kale, quantity: '300' }] };
  await createStore().dispatch(patchCustomRecipe.initiate(elsewhere)).unwrap();
  act(() => void store.dispatch(insertServingToRecipe({ serving: crisps })));
  const hearAgain = leaveUnanswered(({ method }) => method === 'GET');
  await userEvent.click(screen.getByText('Save recipe'));
  await userEvent.click(await screen.findByText('Update existing recipe'));
  await screen.findByText('MyRecipes');
  hearAgain();
  const { number_of_servings, servings } = await store
    .dispatch(getCustomRecipesById.initiate({ id: 'greens' }, { forceRefetch: true }))
    .unwrap();
  expect(number_of_servings).toBe(4);
  expect(servings?.map(({ id, quantity }) => [id, quantity])).toEqual([
    ['a', '300'],
    ['b', '200'],
  ]);
});

test('after correcting the number of servings, the member isn’t asked about it again, even without a new score', async () => {
  const store = await editGreens();
  act(() => void store.dispatch(insertServingToRecipe({ serving: { ...crisps, quantity: '1000' } })));
  const calories = () => store.getState().recipeEdit.score?.total_nutrition?.calories;
  await waitFor(() => expect(calories()).toBeGreaterThan(2000));
  leaveUnanswered(({ url }) => url.includes('score'));
  await userEvent.click(screen.getByText('Save recipe'));
  await userEvent.click(await screen.findByText('Edit'));
  const field = await screen.findByRole('textbox', { name: 'How many people does this recipe serve?' });
  await userEvent.clear(field);
  await userEvent.type(field, '8{Enter}');
  await userEvent.click(screen.getByText('Save recipe'));
  await userEvent.click(await screen.findByText('Update existing recipe'));
  await screen.findByText('MyRecipes');
});

test('unsaved changes are kept in case the app is closed, but not once the member has undone them', async () => {
  const store = await editGreens();
  const unsaved = () => Object.keys(store.getState().recipeEdit.unsavedRecipes);
  act(() => void store.dispatch(insertServingToRecipe({ serving: crisps })));
  await waitFor(() => expect(unsaved()).toEqual(['greens']));
  act(() => void store.dispatch(removeServingFromRecipe(1)));
  await waitFor(() => expect(unsaved()).toEqual([]));
});

test('unsaved changes are kept if the member leaves the editor without going back', async () => {
  const store = await editGreens();
  const unsaved = () => Object.keys(store.getState().recipeEdit.unsavedRecipes);
  act(() => void store.dispatch(insertServingToRecipe({ serving: crisps })));
  await waitFor(() => expect(unsaved()).toEqual(['greens']));
  act(() => navigationRef.dispatch(CommonActions.reset({ routes: [{ name: 'MyRecipes' }] })));
  await screen.findByText('MyRecipes');
  expect(unsaved()).toEqual(['greens']);
});

test('discarding changes restores the previous score', async () => {
  const store = await editGreens();
  const score = () => store.getState().recipeEdit.score?.score;
  await waitFor(() => expect(score()).toBeGreaterThan(0));
  const before = score();
  act(() => void store.dispatch(insertServingToRecipe({ serving: crisps })));
  await waitFor(() => expect(score()).not.toBe(before));
  await userEvent.click(screen.getByLabelText('Go back'));
  await userEvent.click(await screen.findByText('Leave'));
  await screen.findByText('MyRecipes');
  expect(score()).toBe(before);
  expect(store.getState().recipeEdit.unsavedRecipes).toEqual({});
});

test('an import doesn’t open the editor if the member has left the screen', async () => {
  const { store } = await startBackend('rosa');
  store.dispatch(prepareRecipeToView(stew));
  await openScreen({
    store,
    name: 'ImportRecipeFromUrl',
    screen: ImportRecipeFromUrlScreen,
    params: { url: `${settings.recipeWebsiteHost}/recipes/three-bean-chilli` },
    leadsTo: ['SearchStack', 'UpdatedCustomRecipeEdit'],
  });
  act(() => screen.getByText('Import recipe to KIV').click());
  act(() => navigationRef.navigate('SearchStack', { screen: 'MyRecipes' }));
  const imports = () => Object.values(store.getState().recipeImportApi.mutations);
  await waitFor(() => expect(imports()).toMatchObject([{ status: 'fulfilled' }]));
  expect(navigationRef.getCurrentRoute()?.name).toBe('SearchStack');
  expect(store.getState().recipeEdit.recipe).toEqual(stew);
});
