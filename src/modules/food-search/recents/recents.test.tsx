import { act, screen, waitFor } from '@testing-library/react';
import userEvent from '@testing-library/user-event';
import { startBackend } from 'test/backend';
import { openScreen } from 'test/open-screen';

import { Meal } from '~/domain/meal/meal';
import { Unit } from '~/domain/meal/unit';
import { submitMeal } from '~/shared/meal-logging/submit-meal';
import { ParticipantEventSelectors } from '~/store/slices/journal';
import { setViewMeal } from '~/store/slices/meal-logging';
import { setSearchTerm } from '~/store/slices/search';

import { FoodSearchScreen } from '../FoodSearchScreen';
import { RecentFoodsScreen } from './RecentFoodsScreen';
import { RecentMealsScreen } from './RecentMealsScreen';

test.each([
  ['RecentMeals', RecentMealsScreen, 'No meals yet', 'Stuffed peppers'],
  ['RecentFoods', RecentFoodsScreen, 'No recent foods yet', 'Brown rice'],
] as const)(
  '%s that can’t be loaded don’t look empty, and a retry shows them',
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

test('a food from a shared dish is offered in the amount that the member ate', async () => {
  const { store } = await startBackend('rosa');
  const kale = { id: 'kale', food: { id: 'kale', name: 'Kale' }, quantity: '400', unit: Unit.grams };
  const dishes = [{ id: 'stew', serves: 4, serves_eaten: 1, servings: [kale] }];
  const now = { start_at: new Date().toISOString(), start_at_tz: 'UTC' };
  store.dispatch(setViewMeal(new Meal({ ...now, meal_type: 'Lunch', dishes }).serialize()));
  await store.dispatch(submitMeal({ update: false })).unwrap();
  await openScreen({ store, name: 'RecentFoods', screen: RecentFoodsScreen });
  await screen.findByText(/^100 g · /);
});

test('a search among recent meals says when nothing matches', async () => {
  const { store } = await startBackend('rosa');
  await openScreen({ store, name: 'RecentMeals', screen: RecentMealsScreen });
  await screen.findAllByText('Stuffed peppers');
  act(() => void store.dispatch(setSearchTerm('peppers ')));
  screen.getAllByText('Stuffed peppers');
  act(() => void store.dispatch(setSearchTerm('xylophone')));
  await screen.findByText('No matching meals');
});

test('choosing a recently eaten food in the search counts as having tried the search', async () => {
  const { store } = await startBackend('rosa');
  await openScreen({ store, name: 'FoodSearchScreen', screen: FoodSearchScreen });
  act(() => void store.dispatch(setSearchTerm('brown rice')));
  await screen.findByText('Eaten recently');
  await userEvent.click(screen.getByRole('button', { name: /^Brown rice/ }));
  await waitFor(() =>
    expect(ParticipantEventSelectors.selectAll(store.getState())).toMatchObject([
      { event_type: 'TESTED_SEARCH' },
    ]),
  );
});
