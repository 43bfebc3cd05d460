import { act, render, renderHook, waitFor } from '@testing-library/react';
import { addHours, set } from 'date-fns';
import { setTimeout as wait } from 'node:timers/promises';
import type { ReactNode } from 'react';
import { Provider } from 'react-redux';
import { startBackend } from 'test/backend';

import { rescheduleReminders } from '~/notifications/reschedule-reminders';
import { getScheduledNotifications } from '~/platform/notifications';
import { getParticipantEvents, submitParticipantEvent } from '~/services/journal/participant-event-thunks';
import { reloadProfile } from '~/shared/member/member-thunks';
import { createSetMeal } from '~/shared/test-programme/set-meals/log-set-meal';
import {
  setSelectedSetMealBarcode,
  setSetMealQuantityEaten,
  setSetMealType,
  setTaskMeasurementTime,
} from '~/store/slices/task';

import { NotificationsScheduler } from './NotificationsScheduler';
import {
  useBloodSugarReminderInputs,
  useScanReminderInputs,
  useTaskAbsoluteReminderInputs,
} from './use-reminder-inputs';

test('requests for meals aren’t repeated endlessly if they fail', async () => {
  const { store, control } = await startBackend('paula');
  await control({ fault: '500', path: '/meals' });
  const ask = jest.spyOn(globalThis, 'fetch');
  const asked = () => ask.mock.calls.filter(([request]) => (request as Request).url.includes('/meals/'));
  render(
    <Provider store={store}>
      <NotificationsScheduler />
    </Provider>,
  );
  await waitFor(() => expect(asked()).not.toEqual([]));
  await act(() => wait(1000));
  expect(asked().length).toBeLessThan(9);
});

test('members without access keep no reminders', async () => {
  const { store } = await startBackend('lars');
  await store.dispatch(reloadProfile());
  await rescheduleReminders('scan-reminder', [
    { content: { title: 'Scan your sensor' }, trigger: { date: addHours(new Date(), 1) } },
  ]);
  render(
    <Provider store={store}>
      <NotificationsScheduler />
    </Provider>,
  );
  await waitFor(async () => expect(await getScheduledNotifications()).toEqual([]));
});

test.each([
  ['what was eaten', '/meals', useScanReminderInputs],
  ['whether there is a retest', '/testingcycle-service', useTaskAbsoluteReminderInputs],
])('while it isn’t known %s, reminders stay as they are', async (_, path, useInputs) => {
  const { store, control } = await startBackend('tessa');
  await store.dispatch(reloadProfile());
  await control({ fault: '500', path });
  const wrapper = ({ children }: { children: ReactNode }) => (
    <Provider store={store}>
      <NotificationsScheduler />
      {children}
    </Provider>
  );
  const { result } = renderHook(useInputs, { wrapper });
  expect(result.current).toBeUndefined();
});

/** Sets the clock to `time`, and logs a test lunch that Sam eats at that time. */
async function eatTestLunch(time: Date) {
  jest.useFakeTimers({ now: time, advanceTimers: true });
  const { store, control } = await startBackend({
    username: 'sam',
    firstName: 'Sam',
    about: '',
    role: 'PREMIUM',
    studyDay: 1,
    events: ['BOX_SCANNED'],
    study: { type: 'PRODUCT1_P3', cohort: 'LL', setMealType: 'ONE_DAY_MUFFINS', sensor: 'LIBRE_3' },
  });
  const { dispatch } = store;
  await control({ time: time.toISOString() });
  await control({ member: 'sam', study_day: 1 });
  await dispatch(reloadProfile()).unwrap();
  await dispatch(getParticipantEvents()).unwrap();
  dispatch(setSetMealType('Lunch'));
  dispatch(setSelectedSetMealBarcode('MEAL-66'));
  dispatch(setSetMealQuantityEaten(1));
  dispatch(setTaskMeasurementTime(time.toISOString()));
  await dispatch(createSetMeal()).unwrap();
  const wrapper = ({ children }: { children: ReactNode }) => <Provider store={store}>{children}</Provider>;
  return { dispatch, wrapper };
}

test('only members with a sensor are reminded to look at their curve', async () => {
  const noon = set(new Date(), { hours: 12, minutes: 0 });
  const { dispatch, wrapper } = await eatTestLunch(noon);
  const { result } = renderHook(useBloodSugarReminderInputs, { wrapper });
  await waitFor(() => expect(result.current).toEqual([]));
  await act(() => dispatch(submitParticipantEvent({ event_type: 'SETUP_GLUCOSE_MONITOR' })));
  await waitFor(() => expect(result.current).toHaveLength(1));
  jest.useRealTimers();
});
