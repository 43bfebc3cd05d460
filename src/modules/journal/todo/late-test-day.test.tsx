import { act, screen } from '@testing-library/react';
import userEvent from '@testing-library/user-event';
import { addHours, startOfToday } from 'date-fns';
import { startBackend } from 'test/backend';
import { openScreen } from 'test/open-screen';

import { getParticipantEvents } from '~/services/journal/participant-event-thunks';
import { DialogHost } from '~/shared/dialogs/DialogHost';
import { loadUser } from '~/shared/member/member-thunks';
import { createSetMeal } from '~/shared/test-programme/set-meals/log-set-meal';
import {
  setSelectedSetMealBarcode,
  setSetMealQuantityEaten,
  setSetMealType,
  setTaskMeasurementTime,
} from '~/store/slices/task';

import { JournalScreen } from '../screens';

beforeEach(() => jest.useFakeTimers({ now: addHours(startOfToday(), 18), advanceTimers: true }));
afterEach(() => jest.useRealTimers());

test('nobody begins with the test in the evening, as its blood would be due at night', async () => {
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
  const breakfast = await screen.findByText(/Not today: contact us/);
  screen.getByText('What’s next, Tessa?');
  expect(screen.queryByText(/fast for|lunch|do your tests/i)).toBeNull();
  await userEvent.click(breakfast);
  await screen.findByText('Your test day is over.');
  screen.getByText('I’ve already eaten the test meal');

  // Whoever has eaten it at that hour isn't asked for the rest.
  const answers = [
    setSetMealType('Breakfast'),
    setSelectedSetMealBarcode('MEAL-66'),
    setSetMealQuantityEaten(1),
    setTaskMeasurementTime(new Date().toISOString()),
  ];
  await act(async () => {
    answers.forEach(store.dispatch);
    await store.dispatch(createSetMeal()).unwrap();
  });
  await screen.findByText('Breakfast muffins');
  expect(screen.queryByText(/fast for|fast until|lunch|blood test/i)).toBeNull();
});
