import { act, screen } from '@testing-library/react';
import userEvent from '@testing-library/user-event';
import { addHours, startOfToday } from 'date-fns';
import { startBackend } from 'test/backend';
import { openScreen } from 'test/open-screen';

import { getParticipantEvents } from '~/services/journal/participant-event-thunks';
import { DialogHost } from '~/shared/dialogs/DialogHost';
import { loadUser } from '~/shared/member/member-thunks';
import { createSetMeal } from '~/shared/test-programme/set-meals/log-set-meal';
import type { MealType } from '~/domain/meal/meal-type';
import {
  setSelectedSetMealBarcode,
  setSetMealQuantityEaten,
  setSetMealToEdit,
  setSetMealType,
  setTaskMeasurementTime,
} from '~/store/slices/task';

import { JournalScreen } from '../screens';

beforeEach(() => jest.useFakeTimers({ now: addHours(startOfToday(), 18), advanceTimers: true }));
afterEach(() => jest.useRealTimers());

async function openDiary() {
  const { store } = await startBackend('tessa');
  await store.dispatch(loadUser());
  await store.dispatch(getParticipantEvents());
  const DiaryWithDialogs = () => (
    <>
      <JournalScreen />
      <DialogHost />
    </>
  );
  await openScreen({ store, name: 'JournalScreen', screen: DiaryWithDialogs });
  return {
    eat: (mealType: MealType, time: Date) =>
      act(async () => {
        store.dispatch(setSetMealToEdit(undefined));
        store.dispatch(setSetMealType(mealType));
        store.dispatch(setSelectedSetMealBarcode('MEAL-66'));
        store.dispatch(setSetMealQuantityEaten(1));
        store.dispatch(setTaskMeasurementTime(time.toISOString()));
        await store.dispatch(createSetMeal()).unwrap();
      }),
  };
}

test('the app doesn’t let members start the test in the evening, because the blood test would be due at night', async () => {
  const { eat } = await openDiary();
  const breakfast = await screen.findByText(/Not today: contact us/);
  screen.getByText('What’s next, Tessa?');
  expect(screen.queryByText(/fast for|lunch|do your tests/i)).toBeNull();
  await userEvent.click(breakfast);
  await screen.findByText('Your test day is over.');
  screen.getByText('I’ve already eaten the test meal');

  // If the member has eaten the test breakfast anyway, the app doesn't ask for the rest of the test.
  await eat('Breakfast', new Date());
  await screen.findByText('Breakfast muffins');
  expect(screen.queryByText(/fast for|fast until|lunch|(?<!don’t do the )blood test/i)).toBeNull();
});

test('members can’t start a test lunch if its blood test would be due after midnight, but can log one that they ate in time', async () => {
  const at = (hour: number) => addHours(startOfToday(), hour);
  jest.setSystemTime(at(22));
  const { eat } = await openDiary();
  await eat('Breakfast', at(16));
  const lunch = await screen.findByText(/log your lunch muffins/);
  expect(screen.queryByText(/fast for|do your blood test/i)).toBeNull();
  await userEvent.click(lunch);
  await screen.findByText('Your test day is over.');
  screen.getByText('I’ve already eaten the test meal');

  await eat('Lunch', at(21));
  await screen.findByText('Do your blood test');
});
