import { act, screen, waitFor } from '@testing-library/react';
import userEvent from '@testing-library/user-event';
import { addDays, startOfToday } from 'date-fns';
import { startBackend } from 'test/backend';
import { EVENTS, logTask, recordOnBadNetwork, turnHour, type Recording, type Store } from 'test/bad-network';
import { openScreen } from 'test/open-screen';

import { ParticipantEventKey } from '~/domain/test-programme/participant-event-keys';
import { createSetMeal } from '~/shared/test-programme/set-meals/log-set-meal';
import { onHideNotification } from '~/store/slices/notifications';
import {
  setSelectedSetMealBarcode,
  setSetMealQuantityEaten,
  setSetMealType,
  setTaskMeasurementTime,
} from '~/store/slices/task';

import { SetMealFastingInfoScreen } from './set-meals/SetMealFastingInfoScreen';
import { SetMealQuantitySelectionScreen } from './set-meals/SetMealQuantitySelectionScreen';
import { TaskClearTestingConfirmDateScreen } from './start-date/TaskClearTestingConfirmDateScreen';
import { TaskMeasurementTimePickerScreen } from './time/TaskMeasurementTimePickerScreen';

const { TaskApplyBloodSugarSensor, TaskSelectStartDate } = ParticipantEventKey;

const breakfast = [
  setSetMealType('Breakfast'),
  setSelectedSetMealBarcode('MEAL-66'),
  setSetMealQuantityEaten(1),
  setTaskMeasurementTime(new Date().toISOString()),
];
const logBreakfast = async ({ dispatch }: Store) => {
  breakfast.forEach(dispatch);
  await dispatch(createSetMeal()).unwrap();
};
const sensorTime = [
  'TaskMeasurementTimePicker',
  TaskMeasurementTimePickerScreen,
  { participantEventKey: TaskApplyBloodSugarSensor, miniTitle: '', heading: '', description: '' },
] as const;

const recordings: Record<string, Recording> = {
  'the time of a task': {
    member: 'ulla',
    screen: sensorTime,
    buttons: ['Mark this task as complete'],
    told: EVENTS,
    leadsTo: 'JournalScreen',
    stored: { event_type: TaskApplyBloodSugarSensor },
    more: 1,
  },
  'another time of a task': {
    member: 'ulla',
    logged: logTask(TaskApplyBloodSugarSensor),
    screen: sensorTime,
    prepare: turnHour,
    buttons: ['Update'],
    told: EVENTS,
    leadsTo: 'JournalScreen',
    stored: { event_type: TaskApplyBloodSugarSensor },
    more: 0,
  },
  'the day of the test': {
    member: 'petra',
    screen: [
      'TaskConfirmDate',
      TaskClearTestingConfirmDateScreen,
      { participantEventKey: TaskSelectStartDate, selectedDate: addDays(startOfToday(), 5).toISOString() },
    ],
    buttons: ['Confirm start date'],
    told: EVENTS,
    leadsTo: 'TaskConfirmDateVideo',
    stored: { event_type: TaskSelectStartDate },
    more: 1,
  },
  'a test meal': {
    member: 'tessa',
    screen: ['SetMealFastingInfo', SetMealFastingInfoScreen],
    gathered: breakfast,
    buttons: ['Got it'],
    told: { '/meals': 'Network error' },
    leadsTo: 'JournalScreen',
    stored: { meal_type: 'Breakfast' },
    more: 1,
  },
  'another amount of a test meal': {
    member: 'tessa',
    logged: logBreakfast,
    screen: ['SetMealQuantitySelection', SetMealQuantitySelectionScreen],
    prepare: () => userEvent.click(screen.getByText('1.5 out of 2 muffins')),
    buttons: ['Adjust quantity', 'Update'],
    told: { '/meals': 'Network error' },
    leadsTo: 'SetMealStart',
    stored: { meal_type: 'Breakfast' },
    more: 0,
  },
};

it.each(Object.keys(recordings))('on a bad network, %s can be sent again without being saved twice', (what) =>
  recordOnBadNetwork(recordings[what]!),
);

test('if the server can’t save a test meal, members see the app’s own message', async () => {
  const { store, control } = await startBackend('tessa');
  breakfast.forEach(store.dispatch);
  await openScreen({ store, name: 'SetMealFastingInfo', screen: SetMealFastingInfoScreen });
  const isTold = () =>
    waitFor(() =>
      expect(store.getState().notifications.notification?.message.body).toBe(
        'Unable to submit completed event.',
      ),
    );
  await control({ fault: '500', path: 'POST *meals', times: 1 });
  await userEvent.click(screen.getByRole('button', { name: 'Got it' }));
  await isTold();

  // A proxy may respond with an HTML page instead of the service.
  act(() => void store.dispatch(onHideNotification()));
  const { fetch } = globalThis;
  globalThis.fetch = async (input, init) => {
    const request = new Request(input, init);
    return request.method === 'POST' && request.url.includes('/meals')
      ? new Response('<!doctype html>', { status: 502 })
      : fetch(request);
  };
  await userEvent.click(screen.getByRole('button', { name: 'Got it' }));
  await isTold();
});
