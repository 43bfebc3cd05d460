import { screen } from '@testing-library/react';
import userEvent from '@testing-library/user-event';
import { startBackend } from 'test/backend';
import { openScreen } from 'test/open-screen';
import { Button } from 'react-native';

import type { PlainMeal } from '~/domain/meal/meal';
import { onServingSwapStart, setViewMeal } from '~/store/slices/meal-logging';
import { createDraftRecipe, updateRecipeName } from '~/store/slices/recipe-edit';
import { navigationRef } from '~/utils/navigation';

import { SearchStackContext, type SearchStackContextValue } from './search-stack-context';
import { useOnFoodSelected } from './use-on-food-selected';

const kale = { id: 'kale', name: 'Kale' };
const line = { id: 'line', original_text: 'some greens' };

async function pickKale(context: SearchStackContextValue, prepare: Parameters<typeof start>[0] = () => []) {
  const { store } = await start(prepare);
  function Picker() {
    const select = useOnFoodSelected();
    return <Button title="Kale" onPress={() => select(kale, 'search')} />;
  }
  const Search = () => (
    <SearchStackContext value={context}>
      <Picker />
    </SearchStackContext>
  );
  await openScreen({
    store,
    name: 'RecipeSearchScreen',
    screen: Search,
    leadsTo: ['SearchStack', 'FoodDetails', 'UpdatedCustomRecipeEdit'],
    cameFrom: 'UpdatedCustomRecipeEdit',
  });
  await userEvent.click(screen.getByText('Kale'));
  return { route: navigationRef.getCurrentRoute(), ...store.getState().confirmableQuantityModal };
}

async function start(prepare: () => { type: string }[]) {
  const { store } = await startBackend('rosa');
  prepare().forEach(store.dispatch);
  return { store };
}

test.each(['search', 'browse', 'my-favourites'] as const)(
  'opens the details of a food in the flow "%s"',
  async (flow) => {
    const { route, confirmable } = await pickKale({ flow });
    expect(route).toMatchObject({ name: 'FoodDetails', params: { foodId: 'kale' } });
    expect(confirmable).toBeUndefined();
  },
);

const flow = 'meal-logging';

test('a food goes into the meal as a dish of its own', async () => {
  const fresh = await pickKale({ flow });
  expect(fresh.route).toMatchObject({
    name: 'SearchStack',
    params: { screen: 'AddMeal', flow, params: { resetMealTimeOnDismiss: false } },
  });
  expect(fresh.confirmable).toMatchObject({
    dish: { name: 'Kale', servings: [] },
    serving: { food: kale, quantity: '1' },
    source: 'search',
  });
});

test('a picked food replaces another one', async () => {
  const spinach = { id: 'serving', food: { id: 'spinach', name: 'Spinach' }, quantity: '80' };
  const salad = { id: 'salad', name: 'Salad', servings: [spinach] };
  const swap = { dishId: 'salad', servingId: 'serving', originalFoodId: 'spinach' };
  const swapped = await pickKale({ flow }, () => [
    setViewMeal({ id: 'meal', dishes: [salad] } as unknown as PlainMeal),
    onServingSwapStart(swap),
  ]);
  expect(swapped.confirmable).toMatchObject({ dish: salad, servingToReplace: spinach });
});

test('a food for a recipe is passed to the recipe editor', async () => {
  const { route, confirmable } = await pickKale(
    { flow: 'recipe-editing', textServingToReplace: line },
    () => [createDraftRecipe(), updateRecipeName('Soup')],
  );
  expect(route?.name).toBe('UpdatedCustomRecipeEdit');
  expect(confirmable).toMatchObject({
    isEditingRecipe: true,
    dish: { id: '', name: 'Soup', servings: [] },
    servingToReplace: line,
  });
});
