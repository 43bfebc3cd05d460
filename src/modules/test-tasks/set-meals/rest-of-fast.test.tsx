import { screen } from '@testing-library/react';
import { subMinutes } from 'date-fns';
import { startBackend } from 'test/backend';
import { openScreen } from 'test/open-screen';

import { setSetMealConfig, setTaskMeasurementTime } from '~/store/slices/task';

import { SetMealFastingInfoScreen } from './SetMealFastingInfoScreen';

const NOON = new Date(2027, 2, 10, 12);

beforeEach(() => jest.useFakeTimers({ now: NOON, advanceTimers: true }));
afterEach(() => jest.useRealTimers());

const breakfast = {
  date: '2027-03-10',
  set_meal_type: 'b',
  set_meal_context_type: 'BREAKFAST_0',
  fasting_period: 240,
} as const;

test.each([
  [10, 'Fast for 4 hours', true],
  [180, /^Fast until 1:00/, true],
  [300, 'The fast after this meal is over', false],
] as const)('a test meal that was begun %i minutes ago: %s', async (minutes, title, isFasting) => {
  const { store } = await startBackend('tessa');
  store.dispatch(setSetMealConfig(breakfast));
  store.dispatch(setTaskMeasurementTime(subMinutes(NOON, minutes).toISOString()));
  await openScreen({ store, name: 'SetMealFastingInfo', screen: SetMealFastingInfoScreen });
  await screen.findByText(title);
  expect(screen.queryAllByText(/While fasting/)).toHaveLength(isFasting ? 1 : 0);
});
