import { act, renderHook, waitFor } from '@testing-library/react';
import { addMinutes, set, startOfToday } from 'date-fns';
import type { ReactNode } from 'react';
import { Provider } from 'react-redux';
import { startBackend } from 'test/backend';

import { readTimelinePages } from '~/domain/test-programme/timeline-pages';
import { getParticipantEvents } from '~/services/journal/participant-event-thunks';
import { reloadProfile } from '~/shared/member/member-thunks';
import { selectIsJournalViewingDateToday, updateViewingDate } from '~/store/slices/journal';
import {
  setSelectedSetMealBarcode,
  setSetMealQuantityEaten,
  setSetMealType,
  setTaskMeasurementTime,
} from '~/store/slices/task';
import { PrettyDisplayTime } from '~/utils/display-time';

import { completeBloodSpotCard } from '../blood-spot-cards';
import { createSetMeal } from '../set-meals/log-set-meal';
import { TimelineScheduler } from './TimelineScheduler';
import { useTodoItems } from './use-todo-items';

const content = readTimelinePages({ cms: '', helpCentre: '' }).flat();
const morning = set(new Date(), { hours: 8, minutes: 0, seconds: 0, milliseconds: 0 });

/** The list of today for a member with a blood-collection device and no sensor, who can eat their test meals. */
async function openList(studyDay: number) {
  const { store } = await startBackend({
    username: 'sam',
    firstName: 'Sam',
    about: '',
    role: 'PREMIUM',
    studyDay,
    events: ['BOX_SCANNED', 'SELECT_START_DATE'],
  });
  const { dispatch } = store;
  await dispatch(reloadProfile()).unwrap();
  await dispatch(getParticipantEvents()).unwrap();
  const today = startOfToday();
  const wrapper = ({ children }: { children: ReactNode }) => (
    <Provider store={store}>
      <TimelineScheduler />
      {children}
    </Provider>
  );
  const { result } = renderHook(() => useTodoItems(today, content), { wrapper });
  const list = () => (result.current.currentData ?? []).map((item) => `${item.title}: ${item.descriptor[1]}`);
  async function eat(meal: 'Breakfast' | 'Lunch', time: Date) {
    dispatch(setSetMealType(meal));
    dispatch(setSelectedSetMealBarcode('MEAL-88'));
    dispatch(setSetMealQuantityEaten(1));
    dispatch(setTaskMeasurementTime(time.toISOString()));
    await act(() => dispatch(createSetMeal()).unwrap());
  }
  return { store, list, eat };
}

beforeEach(() => jest.useFakeTimers({ now: addMinutes(morning, 30), advanceTimers: true }));
afterEach(() => jest.useRealTimers());

test('whoever eats a missed test breakfast is told today when to fast, eat and take blood', async () => {
  const { store, list, eat } = await openList(2);
  await waitFor(() => expect(list()).not.toEqual([]));
  expect(list().join()).not.toMatch(/lunch|blood test/);

  // They found it on the test day.
  store.dispatch(updateViewingDate(new Date(0)));
  await eat('Breakfast', morning);
  const noon = PrettyDisplayTime(addMinutes(morning, 240));
  await waitFor(() => expect(list()).toContain(`Fast until ${noon}: In progress`));
  expect(list()).toContain(`Eat & log your lunch cookies: Due at ${noon}`);
  expect(list()).toContain('Do your blood test: 6 hours after breakfast');
  expect(selectIsJournalViewingDateToday(store.getState())).toBe(true);
});

test('nobody is asked to get ready for a blood test that is taken', async () => {
  const { store, list } = await openList(1);
  const prepare = 'Prepare for your blood test: 1 hour after lunch';
  await waitFor(() => expect(list()).toContain(prepare));
  const measured_at = morning.toISOString();
  const dto = {
    measured_at,
    measured_at_tz: 'UTC',
    blood_spot_card_type: 360,
    blood_test_type: 'TASSO',
  } as const;
  await act(() => store.dispatch(completeBloodSpotCard({ dto })).unwrap());
  await waitFor(() => expect(list()).not.toContain(prepare));
  expect(list().join()).toContain('Return your blood samples');
});
