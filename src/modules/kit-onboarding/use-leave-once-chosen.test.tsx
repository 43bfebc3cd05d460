import { act, screen } from '@testing-library/react';
import { startBackend } from 'test/backend';
import { openScreen } from 'test/open-screen';

import { reloadProfile } from '~/shared/member/member-thunks';
import { submitParticipantEvent } from '~/services/journal/participant-event-thunks';

import { PickStartDateScreen } from './start-date-prompts/PickStartDateScreen';
import { KitTrackingScreen } from './tracking/KitTrackingScreen';

test.each([
  ['KitTracking', KitTrackingScreen, 'kira'],
  ['PickStartDate', PickStartDateScreen, 'petra'],
] as const)('%s makes way once the test day was chosen on another phone', async (name, Screen, member) => {
  const { store, control } = await startBackend(member);
  await act(() => store.dispatch(reloadProfile()));
  if (member === 'petra') await store.dispatch(submitParticipantEvent({ event_type: 'BOX_SCANNED' }));
  await openScreen({ store, name, screen: Screen, leadsTo: ['JournalScreen', 'HomeTabs'] });
  expect(screen.queryByText('HomeTabs')).toBeNull();
  await control({ member, study_day: 30 });
  await act(() => store.dispatch(reloadProfile()));
  await screen.findByText('HomeTabs');
});
