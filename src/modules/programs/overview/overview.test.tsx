import { act, fireEvent, screen, waitFor } from '@testing-library/react';
import { startBackend } from 'test/backend';
import { openScreen } from 'test/open-screen';
import { skipToTask } from 'test/skip-to-task';

import { submitParticipantEvent } from '~/services/journal/participant-event-thunks';
import { programsEndpoints } from '~/services/programs/endpoints';
import { navigationRef } from '~/utils/navigation';

import { ProgramOverviewScreen } from './ProgramOverviewScreen';

test('the overview keeps its data if a refresh fails, and updates after a task was done elsewhere in the app', async () => {
  const { store, control } = await startBackend('rosa');
  const { enrollUserToSpecificProgramVersion, getUserProgram } = programsEndpoints.endpoints;
  const enrolment = { internalId: 'kiv_your_results', version: '1.0' };
  const program = await store.dispatch(enrollUserToSpecificProgramVersion.initiate(enrolment)).unwrap();
  await skipToTask(store.dispatch, program, 'your-results-2-playback');
  await store.dispatch(getUserProgram.initiate({ id: program.id })).unwrap();
  await control({ fault: '500', path: '/user-program' });
  await openScreen({
    store,
    name: 'ProgramOverview',
    screen: ProgramOverviewScreen,
    leadsTo: ['Profile'],
  });

  const isNextLocked = () =>
    screen.getByRole('button', { name: /^How do you feel now/ }).getAttribute('aria-disabled') === 'true';
  await screen.findByText('Not up to date');
  expect(isNextLocked()).toBe(true);
  await control({ fault: 'none' });
  fireEvent.click(screen.getByText('Try again'));
  await waitFor(() => expect(screen.queryByText('Not up to date')).toBeNull());
  fireEvent.click(
    screen.getByRole('button', { name: 'Look at your blood sugar results, task type: RESULT' }),
  );
  expect(navigationRef.getCurrentRoute()?.name).toBe('Profile');
  await store.dispatch(submitParticipantEvent({ event_type: 'PLAYBACK_BLOOD_SUGAR_RESULTS' })).unwrap();
  act(() => navigationRef.goBack());
  await waitFor(() => expect(isNextLocked()).toBe(false));
});
