import { screen } from '@testing-library/react';
import { setHours, subMinutes } from 'date-fns';
import { startBackend } from 'test/backend';
import { openScreen } from 'test/open-screen';

import { setSetMealConfig, setTaskMeasurementTime } from '~/store/slices/task';

import { SetMealFastingInfoScreen } from './SetMealFastingInfoScreen';

const NOON = new Date(2027, 2, 10, 12);

afterEach(() => jest.useRealTimers());

const breakfast = {
  date: '2027-03-10',
  set_meal_type: 'b',
  set_meal_context_type: 'BREAKFAST_0',
  fasting_period: 240,
} as const;

test.each([
  [12, 10, 'Fast for 4 hours', true],
  [12, 180, /^Fast until 1:00/, true],
  [12, 300, 'The fast after this meal is over', false],
  // The blood test after this breakfast would be due at night.
  [20, 10, 'Your test day is over.', false],
] as const)('at %i:00, %i minutes after a test breakfast: %s', async (hour, minutes, title, isFasting) => {
  const now = setHours(NOON, hour);
  jest.useFakeTimers({ now, advanceTimers: true });
  const { store } = await startBackend('tessa');
  store.dispatch(setSetMealConfig(breakfast));
  store.dispatch(setTaskMeasurementTime(subMinutes(now, minutes).toISOString()));
  await openScreen({ store, name: 'SetMealFastingInfo', screen: SetMealFastingInfoScreen });
  await screen.findByText(title);
  expect(screen.queryAllByText(/While fasting/)).toHaveLength(isFasting ? 1 : 0);
});
