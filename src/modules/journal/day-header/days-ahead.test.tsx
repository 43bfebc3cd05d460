import { screen } from '@testing-library/react';
import { addDays, addHours, startOfToday } from 'date-fns';
import { startBackend } from 'test/backend';
import { openScreen } from 'test/open-screen';

import { getParticipantEvents } from '~/services/journal/participant-event-thunks';
import { loadUser } from '~/shared/member/member-thunks';

import { JournalHeader } from './JournalHeader';

afterEach(() => jest.useRealTimers());

test.each([
  ['before the test day', -5, 9],
  ['in the night after the test day', 2, 1],
])('%s, the header of the next day doesn’t say that results are analyzed', async (_case, study_day, hour) => {
  jest.useFakeTimers({ now: addHours(startOfToday(), hour), advanceTimers: true });
  const { store, control } = await startBackend('petra');
  await control({ member: 'petra', study_day });
  await store.dispatch(loadUser());
  await store.dispatch(getParticipantEvents());
  const date = addDays(startOfToday(), study_day < 0 ? 1 - study_day : 0);
  const DayAfterTest = () => <JournalHeader place={{ contentBlock: '101', dayInBlock: 1 }} date={date} />;
  await openScreen({ store, name: 'JournalScreen', screen: DayAfterTest });
  await screen.findByText(/^Log your meals and track/);
});
