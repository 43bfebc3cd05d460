import { act, waitFor } from '@testing-library/react';
import { startBackend } from 'test/backend';
import { openScreen } from 'test/open-screen';

import { reloadProfile } from '~/shared/member/member-thunks';
import { submitParticipantEvent } from '~/services/journal/participant-event-thunks';
import { navigationRef } from '~/utils/navigation';

import { PickStartDateScreen } from './start-date-prompts/PickStartDateScreen';
import { KitTrackingScreen } from './tracking/KitTrackingScreen';

test.each([
  ['KitTracking', KitTrackingScreen, 'kira'],
  ['PickStartDate', PickStartDateScreen, 'petra'],
] as const)(
  '%s leaves one home screen open once the test day was chosen on another phone',
  async (name, Screen, member) => {
    const { store, control } = await startBackend(member);
    await act(() => store.dispatch(reloadProfile()));
    if (member === 'petra') await store.dispatch(submitParticipantEvent({ event_type: 'BOX_SCANNED' }));
    const openRoutes = () => navigationRef.getRootState()?.routes.map((route) => route.name);
    // A link opens the screen above the home tabs.
    await openScreen({
      store,
      name,
      screen: Screen,
      cameFrom: 'HomeTabs',
      leadsTo: ['JournalScreen', 'HomeTabs'],
    });
    expect(openRoutes()).toEqual(['HomeTabs', name]);
    await control({ member, study_day: 30 });
    await act(() => store.dispatch(reloadProfile()));
    await waitFor(() => expect(openRoutes()).toEqual(['HomeTabs']));
  },
);
