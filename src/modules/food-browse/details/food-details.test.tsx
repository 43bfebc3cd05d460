import { screen } from '@testing-library/react';
import userEvent from '@testing-library/user-event';
import { leaveUnanswered, startBackend } from 'test/backend';
import { openScreen } from 'test/open-screen';

import { reloadTestingHistory } from '~/shared/member/reload-testing-history';
import type { createStore } from '~/store/store';
import { navigationRef } from '~/utils/navigation';

import { FoodDetailsScreen } from './FoodDetailsScreen';

async function openFood(store: ReturnType<typeof createStore>, foodId: string) {
  await reloadTestingHistory(store.dispatch);
  const leadsTo = ['SearchStack' as const];
  await openScreen({ store, name: 'FoodDetails', screen: FoodDetailsScreen, params: { foodId }, leadsTo });
}

test('a member with results sees what a food does to them, and can log it in a new meal', async () => {
  const { store } = await startBackend('rosa');
  await openFood(store, 'green-lentils');
  await screen.findByText('Enjoy freely');
  await screen.findByText('Recipes with this food');
  await userEvent.click(screen.getByRole('button', { name: /Fiber, High/ }));
  screen.getByText(/feeds good bacteria/);

  await userEvent.click(screen.getByText('Add to diary'));
  await userEvent.click(await screen.findByText('Dinner'));
  await userEvent.click(screen.getByText('Continue'));
  await screen.findByText('SearchStack');
  expect(navigationRef.getCurrentRoute()?.params).toMatchObject({ screen: 'AddMeal', flow: 'meal-logging' });
  const { mealLogging, confirmableQuantityModal } = store.getState();
  expect(mealLogging).toMatchObject({ meal: { meal_type: 'Dinner' }, entryPoint: { name: 'food' } });
  expect(confirmableQuantityModal.confirmable).toMatchObject({ serving: { food: { id: 'green-lentils' } } });
});

test('shows no effects and no better swaps until the score has loaded', async () => {
  const { store } = await startBackend('rosa');
  const hearAgain = leaveUnanswered(({ url }) => url.endsWith('/scoring/food/'));
  await openFood(store, 'mango');
  await screen.findByText('Recipes with this food');
  expect(screen.queryByText('No data')).toBeNull();
  expect(screen.queryByText('Better swaps')).toBeNull();
  hearAgain();
});

test('members who wait for their results see “coming soon” instead of a food’s effects', async () => {
  const { store } = await startBackend('paula');
  await openFood(store, 'green-lentils');
  await screen.findByText('Food facts');
  expect(screen.getAllByText(/coming soon/i)).toHaveLength(3);
  expect(screen.queryByText('Enjoy freely')).toBeNull();
  expect(screen.queryByText('Recipes with this food')).toBeNull();
});

test('a food that doesn’t exist shows a message and a way back', async () => {
  const { store } = await startBackend('rosa');
  await openFood(store, 'moon-cheese');
  await screen.findByText('We couldn’t find this');
  screen.getByRole('button', { name: /back/i });
  expect(screen.queryByText('Add to diary')).toBeNull();
});
