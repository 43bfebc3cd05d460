import { screen } from '@testing-library/react';
import { startBackend } from 'test/backend';
import { openScreen } from 'test/open-screen';

import { prepareMealToSubmit } from '~/domain/meal/meal-submission';
import { journalApi } from '~/services/journal/endpoints';
import { getTimeZone } from '~/utils/time-zone';

import { StreakHistoryScreen } from './StreakHistoryScreen';

test('the open screen updates when a meal is logged', async () => {
  const { store } = await startBackend('fiona');
  await openScreen({ store, name: 'StreakHistory', screen: StreakHistoryScreen });
  await screen.findByLabelText('Longest streak: 0 days');
  await screen.findByText('No meals logged');

  const start = { start_at: new Date().toISOString(), start_at_tz: getTimeZone() };
  const lunch = prepareMealToSubmit({
    id: 'lunch',
    name: 'Lentils',
    meal_type: 'Lunch',
    dishes: [],
    ...start,
  });
  await store.dispatch(journalApi.endpoints.submitMeal.initiate(lunch));
  await screen.findByLabelText('Longest streak: 1 day');
  await screen.findByText('Lentils');
});
