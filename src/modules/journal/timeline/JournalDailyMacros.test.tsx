import { act, render, screen } from '@testing-library/react';
import { Provider } from 'react-redux';

import type { ServerMeal } from '~/services/journal/types';
import { setJournalMealScores } from '~/store/slices/journal';
import { createStore } from '~/store/store';

import { JournalDailyMacros } from './JournalDailyMacros';

test('the day has no total while a score of its meals is missing, as on a bad network', () => {
  const meal = (id: string, brand_name?: string): ServerMeal => ({
    id,
    dishes: [{ id, servings: [{ id, food: { id, name: id, brand_name }, quantity: '1' }] }],
    photos: [],
    photo: null,
    start_at: '',
    updated_at: '',
  });
  const store = createStore();
  const score = (id: string, calories: number) =>
    act(() => void store.dispatch(setJournalMealScores({ id, score: 50, total_nutrition: { calories } })));
  render(
    <Provider store={store}>
      <JournalDailyMacros meals={[meal('lunch'), meal('dinner'), meal('muffin', 'Kiv')]} />
    </Provider>,
  );
  score('lunch', 400);
  screen.getByText('– kCal');
  score('dinner', 650);
  screen.getByText('1050 kCal');
});
