import { fireEvent, screen, waitFor } from '@testing-library/react';
import { startBackend } from 'test/backend';
import { openScreen } from 'test/open-screen';

import { reloadProfile } from '~/shared/member/member-thunks';
import { loadTimelineContent } from '~/shared/test-programme/timeline/load-programme-content';
import { navigationRef } from '~/utils/navigation';

import { ResultsTimelineScreen } from './ResultsTimelineScreen';

test.each([
  ['Take my gut sample', 'GutHealthTestScanInstructions'],
  ['Tell when I put it on', 'TaskMeasurementTimePicker'],
] as const)('what the diary no longer asks for can still be told: %s', async (link, route) => {
  const { store, control } = await startBackend('kira');
  await control({ member: 'kira', study_day: 6 });
  await store.dispatch(reloadProfile());
  await loadTimelineContent(store.dispatch, store.getState().content.targetCMS);
  await openScreen({
    store,
    name: 'ResultsTimeline',
    screen: ResultsTimelineScreen,
    cameFrom: 'JournalScreen',
    leadsTo: ['JournalScreen', route],
  });
  fireEvent.click(await screen.findByRole('button', { name: link }));
  await waitFor(() => expect(navigationRef.getCurrentRoute()?.name).toBe(route));
});
