import { screen } from '@testing-library/react';
import { startBackend } from 'test/backend';
import { openScreen } from 'test/open-screen';

import { getParticipantEvents, submitParticipantEvent } from '~/services/journal/participant-event-thunks';
import { loadUser } from '~/shared/member/member-thunks';

import { JournalScreen } from './screens';

test('whoever gets to the diary by a link before their kit is scanned goes on with that', async () => {
  const { store } = await startBackend('kira');
  await store.dispatch(loadUser());
  await store.dispatch(submitParticipantEvent({ event_type: 'ONBOARDING_VIDEO' }));
  await store.dispatch(getParticipantEvents());
  await openScreen({ store, name: 'JournalScreen', screen: JournalScreen, leadsTo: ['KitTracking'] });
  await screen.findByText('KitTracking');
});
