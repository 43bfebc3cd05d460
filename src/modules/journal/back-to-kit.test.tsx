import { screen } from '@testing-library/react';
import { startBackend } from 'test/backend';
import { openScreen } from 'test/open-screen';

import { getParticipantEvents, submitParticipantEvent } from '~/services/journal/participant-event-thunks';
import { loadUser } from '~/shared/member/member-thunks';

import { JournalScreen } from './screens';

test('a member who opens the diary by a link before they have scanned their kit is sent back to the kit', async () => {
  const { store } = await startBackend('kira');
  await store.dispatch(loadUser());
  await store.dispatch(submitParticipantEvent({ event_type: 'ONBOARDING_VIDEO' }));
  await store.dispatch(getParticipantEvents());
  await openScreen({ store, name: 'JournalScreen', screen: JournalScreen, leadsTo: ['KitTracking'] });
  await screen.findByText('KitTracking');
});
