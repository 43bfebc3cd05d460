import { screen } from '@testing-library/react';
import userEvent from '@testing-library/user-event';
import { startOfToday } from 'date-fns';
import { startBackend } from 'test/backend';
import { openScreen } from 'test/open-screen';

import { loadUser } from '~/shared/member/member-thunks';
import { selectStudyStartDate } from '~/store/slices/auth-selectors';

import { TaskClearTestingConfirmDateScreen } from './TaskClearTestingConfirmDateScreen';

it('leads back to the calendar when the chosen day has come before it was confirmed', async () => {
  const { store } = await startBackend('petra');
  await store.dispatch(loadUser());
  await openScreen({
    store,
    name: 'TaskConfirmDate',
    screen: TaskClearTestingConfirmDateScreen,
    params: { participantEventKey: 'SELECT_START_DATE', selectedDate: startOfToday().toISOString() },
    cameFrom: 'TaskClearTestingSelectDate',
    leadsTo: ['TaskClearTestingSelectDate'],
  });
  await userEvent.click(screen.getByRole('button', { name: 'Confirm start date' }));
  await screen.findByText('TaskClearTestingSelectDate');
  expect(store.getState().notifications.notification?.message.body).toMatch('from tomorrow');
  expect(selectStudyStartDate(store.getState())).toBeNull();
});
