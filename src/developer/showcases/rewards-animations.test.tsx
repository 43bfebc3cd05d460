import { screen } from '@testing-library/react';
import userEvent from '@testing-library/user-event';
import { startBackend } from 'test/backend';
import { openScreen } from 'test/open-screen';

import { DevRewardsAnimationsScreen } from './DevRewardsAnimationsScreen';

test('the reward cards follow the switches, which keep their values when the tab changes', async () => {
  const { store } = await startBackend('frank');
  await openScreen({ store, name: 'DevRewardsAnimations', screen: DevRewardsAnimationsScreen });
  await userEvent.click(screen.getByText('Rewards Cards'));
  expect(await screen.findAllByText('5 grams')).toHaveLength(8);
  // Number of foods that don't fit on the cards with 10, 21, 7, 200, 15 and 15 foods.
  for (const rest of ['+6', '+17', '+3', '+196']) screen.getByText(rest);
  expect(screen.getAllByText('+11')).toHaveLength(2);

  await userEvent.click(screen.getByText('locked'));
  await userEvent.click(screen.getByText('Meal Card'));
  await userEvent.click(await screen.findByText('40'));
  await userEvent.click(screen.getByText('Rewards Cards'));
  expect(await screen.findAllByText('Unlock at level 10')).toHaveLength(8);
  await userEvent.click(screen.getByText('unlocked'));
  expect(screen.getAllByText('5 grams')).toHaveLength(8);
});
