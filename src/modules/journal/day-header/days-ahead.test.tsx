import { screen } from '@testing-library/react';
import { addDays, startOfToday } from 'date-fns';
import { startBackend } from 'test/backend';
import { openScreen } from 'test/open-screen';

import { getParticipantEvents } from '~/services/journal/participant-event-thunks';
import { loadUser } from '~/shared/member/member-thunks';

import { JournalHeader } from './JournalHeader';

test('who looks past their test day, before the sensor is on, isn’t told that results are analyzed', async () => {
  const { store, control } = await startBackend('petra');
  await control({ member: 'petra', study_day: -5 });
  await store.dispatch(loadUser());
  await store.dispatch(getParticipantEvents());
  const date = addDays(startOfToday(), 6);
  const DayAfterTest = () => <JournalHeader place={{ contentBlock: '101', dayInBlock: 1 }} date={date} />;
  await openScreen({ store, name: 'JournalScreen', screen: DayAfterTest });
  await screen.findByText(/^Log your meals and watch/);
});
