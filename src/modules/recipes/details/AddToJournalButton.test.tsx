import { screen } from '@testing-library/react';
import userEvent from '@testing-library/user-event';
import { startBackend } from 'test/backend';
import { openScreen } from 'test/open-screen';

import { navigationRef } from '~/utils/navigation';

import { AddToJournalButton } from './AddToJournalButton';

test('adding a recipe to the diary starts a new meal and asks for the amount', async () => {
  const { store } = await startBackend('rosa');
  const kale = { id: 'a', food: { id: 'kale', name: 'Kale' }, quantity: '200' };
  const recipe = { id: 'soup', name: 'Soup', number_of_servings: 4, servings: [kale] };
  const Recipe = () => <AddToJournalButton recipe={recipe} addToJournalSource="kiv_recipe" />;
  await openScreen({ store, name: 'RecipeDetails', screen: Recipe, leadsTo: ['SearchStack'] });
  await userEvent.click(screen.getByText('Add to diary'));
  await userEvent.click(await screen.findByText('Dinner'));
  await userEvent.click(screen.getByText('Continue'));
  await screen.findByText('SearchStack');
  expect(navigationRef.getCurrentRoute()?.params).toMatchObject({ screen: 'AddMeal', flow: 'meal-logging' });
  const { mealLogging, confirmableQuantityModal } = store.getState();
  expect(mealLogging).toMatchObject({ meal: { meal_type: 'Dinner' }, entryPoint: { name: 'recipe' } });
  expect(confirmableQuantityModal.confirmable).toMatchObject({
    dish: { id: mealLogging.editableInfo?.dishId, serves: 4, created_from_recipe_id: 'soup' },
    recipeOrigin: 'user_created',
  });
});
