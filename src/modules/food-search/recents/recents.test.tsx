import { screen } from '@testing-library/react';
import userEvent from '@testing-library/user-event';
import { startBackend } from 'test/backend';
import { openScreen } from 'test/open-screen';

import { RecentFoodsScreen } from './RecentFoodsScreen';
import { RecentMealsScreen } from './RecentMealsScreen';

test.each([
  ['RecentMeals', RecentMealsScreen, 'No meals yet', 'Stuffed peppers'],
  ['RecentFoods', RecentFoodsScreen, 'No recent foods yet', 'Brown rice'],
] as const)(
  '%s that could not be had are not said to be none, and another try brings them',
  async (name, Screen, none, first) => {
    const { store, control } = await startBackend('rosa');
    await control({ fault: '500', path: 'meals' });
    await openScreen({ store, name, screen: Screen });
    const again = await screen.findByText('Try again');
    expect(screen.queryByText(none)).toBeNull();
    await control({ fault: 'none' });
    await userEvent.click(again);
    await screen.findByText(first);
  },
);
