import { screen, waitFor } from '@testing-library/react';
import { retryFailed } from 'design-system/base/second-chance';
import { leaveUnanswered, startBackend } from 'test/backend';
import { openScreen } from 'test/open-screen';

import { getParticipantEvents, submitParticipantEvent } from '~/services/journal/participant-event-thunks';
import { loadUser } from '~/shared/member/member-thunks';
import { TimelineScheduler } from '~/shared/test-programme/timeline/TimelineScheduler';

import { JournalScreen } from '../screens';

const Diary = () => (
  <>
    <TimelineScheduler />
    <JournalScreen />
  </>
);

test('a test day says that its test meals didn’t load, until they have', async () => {
  const { store, control } = await startBackend('tessa');
  await store.dispatch(loadUser());
  await control({ fault: '500', path: '/meals' });
  await openScreen({ store, name: 'JournalScreen', screen: JournalScreen });
  const missing = await screen.findByText('Your test meals and blood test didn’t load');
  await control({ fault: 'none' });
  screen.getAllByRole('button', { name: 'Try again' })[0]!.click();
  await screen.findByText(/Eat & log your breakfast muffins/);
  expect(missing.isConnected).toBe(false);
});

test.each([
  ['tessa', '/cms', /Take your stool sample/],
  ['erika', '/config/me/latest', /Do your blood test/],
])('the diary of %s says that tasks may be missing, until they have loaded', async (who, path, task) => {
  const { store, control } = await startBackend(who);
  await store.dispatch(loadUser());
  await store.dispatch(getParticipantEvents());
  await control({ fault: '500', path });
  await openScreen({ store, name: 'JournalScreen', screen: Diary });
  const missing = await screen.findByText('Some tasks may be missing');
  await control({ fault: 'none' });
  screen.getByRole('button', { name: 'Try again' }).click();
  await screen.findByText(task);
  expect(missing.isConnected).toBe(false);
});

test('if the tasks didn’t load, the diary doesn’t say that none were completed', async () => {
  const { store, control } = await startBackend('tessa');
  await store.dispatch(loadUser());
  await store.dispatch(submitParticipantEvent({ event_type: 'SETUP_STOOL_SAMPLE' }));
  await store.dispatch(getParticipantEvents());
  await control({ fault: '500', path: '/cms' });
  await openScreen({ store, name: 'JournalScreen', screen: Diary });
  await screen.findByText('Some tasks may be missing');
  expect(screen.queryByText('You haven’t completed any tasks yet')).toBeNull();
});

test('a test meal appears together with the other tasks, even if these load slowly', async () => {
  const { store, control } = await startBackend('tessa');
  await store.dispatch(loadUser());
  await store.dispatch(getParticipantEvents());
  await control({ fault: 'slow', path: '/cms', times: 1 });
  await openScreen({ store, name: 'JournalScreen', screen: Diary });
  await screen.findByText(/Eat & log your breakfast muffins/);
  screen.getByText(/Take your stool sample/);
});

test('a test meal appears soon, even if the content never loads', async () => {
  const { store } = await startBackend('tessa');
  await store.dispatch(loadUser());
  const hearAgain = leaveUnanswered(({ url }) => url.includes('/cms'));
  jest.useFakeTimers({ advanceTimers: true });
  await openScreen({ store, name: 'JournalScreen', screen: JournalScreen });
  await screen.findByText(/Eat & log your breakfast muffins/);
  jest.useRealTimers();
  hearAgain();
});

test('a test meal stays on the screen while the other tasks are requested again', async () => {
  const { store, control } = await startBackend('tessa');
  await store.dispatch(loadUser());
  await store.dispatch(getParticipantEvents());
  await control({ fault: '500', path: '/cms' });
  await openScreen({ store, name: 'JournalScreen', screen: Diary });
  await screen.findByText('Some tasks may be missing');
  const nextTry = jest.fn(() => true);
  const hearAgain = leaveUnanswered(nextTry);
  retryFailed();
  await waitFor(() => expect(nextTry).toHaveBeenCalled());
  screen.getByText(/Eat & log your breakfast muffins/);
  hearAgain();
});
