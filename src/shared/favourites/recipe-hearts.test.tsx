import { act, screen, waitFor } from '@testing-library/react';
import userEvent from '@testing-library/user-event';
import { startBackend } from 'test/backend';
import { openScreen } from 'test/open-screen';
import { Button } from 'react-native';

import type { PlainDish } from '~/domain/meal/dish';
import { customRecipesApi } from '~/services/monolith/custom-recipes';
import { selectNotifications } from '~/store/slices/notifications';

import { MealFavouriteButton } from './MealFavouriteButton';
import { useFavouriteRecipes } from './use-favourite-recipes';

const kale = { id: 'kale', food: { id: 'kale', name: 'Kale' }, quantity: '150', unit: 'g' };
const stew = { id: 'stew', name: 'Stew', serves: 4, serves_eaten: 2, servings: [kale] } as PlainDish;

async function start() {
  const { store, control } = await startBackend('rosa');
  const { initiate } = customRecipesApi.endpoints.listAllCustomRecipes;
  return {
    store,
    control,
    toast: () => selectNotifications(store.getState())?.message.body,
    savedRecipes: () => act(() => store.dispatch(initiate(undefined, { forceRefetch: true })).unwrap()),
  };
}

/** Presses the button twice, before the first press has had any effect. */
const pressTwice = (button: HTMLElement) =>
  act(async () => {
    button.click();
    button.click();
  });

test('the heart of a meal saves what was eaten as a single recipe, and removes it again', async () => {
  const { store, control, toast, savedRecipes } = await start();
  const Meal = () => <MealFavouriteButton mealId="meal" mealDishes={[stew]} source="meal_details" />;
  await openScreen({ store, name: 'AddMeal', screen: Meal });

  await pressTwice(screen.getByLabelText('Add to favorites'));
  await waitFor(() => expect(toast()).toBe('Added to my recipes'));
  expect(await savedRecipes()).toMatchObject([
    { name: 'Stew', cloned_from_meal_id: 'meal', servings: [{ quantity: '75.000' }] },
  ]);

  await control({ fault: '500', path: 'custom-recipes' });
  await userEvent.click(await screen.findByLabelText('Remove from favorites'));
  await waitFor(() => expect(toast()).toBe('Failed to remove from my recipes'));
  await screen.findByLabelText('Remove from favorites');

  await control({ fault: 'none' });
  await userEvent.click(screen.getByLabelText('Remove from favorites'));
  await waitFor(() => expect(toast()).toBe('Removed from my recipes'));
  await screen.findByLabelText('Add to favorites');
});

test('a meal is saved once, even if the response to the first attempt was lost', async () => {
  const { store, control, toast, savedRecipes } = await start();
  const Meal = () => <MealFavouriteButton mealId="meal" mealDishes={[stew]} source="meal_details" />;
  await openScreen({ store, name: 'AddMeal', screen: Meal });
  await savedRecipes();
  await control({ fault: 'lost-answer', path: 'custom-recipes' });
  await userEvent.click(screen.getByLabelText('Add to favorites'));
  await waitFor(() => expect(toast()).toBe('Sorry, something went wrong'));
  await control({ fault: 'none' });
  await userEvent.click(await screen.findByLabelText('Add to favorites'));
  await waitFor(() => expect(toast()).toBe('Added to my recipes'));
  expect(await savedRecipes()).toHaveLength(1);
});

test('a recipe of the catalogue is copied once, even if its heart is pressed before the member’s recipes have loaded', async () => {
  const { store, toast, savedRecipes } = await start();
  const recipe = { id: 'three-bean-chilli' };
  function Hearts() {
    const { customRecipes, favourite, unfavourite } = useFavouriteRecipes({ source: 'existing' });
    return (
      <>
        <Button title={`Add to ${customRecipes.length}`} onPress={() => void favourite({ recipe })} />
        <Button title="Remove" onPress={() => void unfavourite({ recipe })} />
      </>
    );
  }
  await openScreen({ store, name: 'RecipeBrowse', screen: Hearts });
  await pressTwice(screen.getByText('Add to 0'));
  await waitFor(() => expect(toast()).toBe('Added to my recipes'));
  await userEvent.click(await screen.findByText('Add to 1'));
  expect(await savedRecipes()).toMatchObject([
    { cloned_from_reference_recipe_id: recipe.id, instructions_steps: expect.any(Array) },
  ]);

  await userEvent.click(screen.getByText('Remove'));
  await waitFor(() => expect(toast()).toBe('Removed from my recipes'));
  await screen.findByText('Add to 0');
});

test('after a removal that failed, other recipes can still be added', async () => {
  const { store, control, toast } = await start();
  function Hearts() {
    const { customRecipes, favourite, unfavourite } = useFavouriteRecipes({ source: 'existing' });
    const change = (id: string) => void favourite({ recipe: { id } });
    return (
      <>
        <Button
          title={`Chilli, one of ${customRecipes.length}`}
          onPress={() => change('three-bean-chilli')}
        />
        <Button title="Slaw" onPress={() => change('red-cabbage-slaw')} />
        <Button title="Remove" onPress={() => void unfavourite({ recipe: { id: 'three-bean-chilli' } })} />
      </>
    );
  }
  await openScreen({ store, name: 'MyRecipes', screen: Hearts });
  await userEvent.click(await screen.findByText('Chilli, one of 0'));
  await screen.findByText('Chilli, one of 1');
  await waitFor(() => expect(toast()).toBe('Added to my recipes'));

  await control({ fault: '500', path: 'custom-recipes' });
  await userEvent.click(screen.getByText('Remove'));
  await waitFor(() => expect(toast()).toBe('Failed to remove from my recipes'));
  await waitFor(() =>
    expect(customRecipesApi.endpoints.listAllCustomRecipes.select()(store.getState()).isError).toBe(true),
  );
  await control({ fault: 'none' });
  await userEvent.click(screen.getByText('Slaw'));
  await screen.findByText('Chilli, one of 2');
});
