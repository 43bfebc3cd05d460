import { screen } from '@testing-library/react';
import userEvent from '@testing-library/user-event';
import { startBackend } from 'test/backend';
import { openScreen } from 'test/open-screen';

import { RecentMealsScreen } from './RecentMealsScreen';

test('recent meals that could not be had are not said to be none, and another try brings them', async () => {
  const { store, control } = await startBackend('rosa');
  await control({ fault: '500', path: 'meals' });
  await openScreen({ store, name: 'RecentMeals', screen: RecentMealsScreen });
  const again = await screen.findByText('Try again');
  expect(screen.queryByText('No meals yet')).toBeNull();
  await control({ fault: 'none' });
  await userEvent.click(again);
  await screen.findByText('Stuffed peppers');
});
