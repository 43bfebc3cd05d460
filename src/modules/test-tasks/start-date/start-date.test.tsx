import { screen, waitFor } from '@testing-library/react';
import userEvent from '@testing-library/user-event';
import { startOfToday } from 'date-fns';
import { startBackend } from 'test/backend';
import { openScreen } from 'test/open-screen';

import { loadUser } from '~/shared/member/member-thunks';
import { TaskScreenMode } from '~/shared/task-screens/task-screen-mode';
import { selectStudyStartDate } from '~/store/slices/auth-selectors';
import { navigationRef } from '~/utils/navigation';

import { TaskClearTestingConfirmDateScreen } from './TaskClearTestingConfirmDateScreen';
import { useStartDateStory } from './use-start-date-story';

it('the calendar opens again if the chosen day has come before it was confirmed', async () => {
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

it.each([
  ['petra', 'PickStartDateNotReady'],
  ['ulla', 'JournalScreen'],
] as const)('only members without a test day are asked for their reasons: %s', async (member, next) => {
  const { store } = await startBackend(member);
  await store.dispatch(loadUser());
  await openScreen({
    store,
    name: 'SelectStudyStartDate',
    screen: function Story() {
      const { sayNotReady } = useStartDateStory({
        mode: TaskScreenMode.Incomplete,
        showDatePicker: jest.fn(),
      });
      return <button onClick={sayNotReady}>Not now</button>;
    },
    cameFrom: 'JournalScreen',
    leadsTo: ['JournalScreen', 'PickStartDateNotReady'],
  });
  await userEvent.click(screen.getByText('Not now'));
  await waitFor(() => expect(navigationRef.getCurrentRoute()?.name).toBe(next));
});
