import { screen } from '@testing-library/react';
import { startBackend } from 'test/backend';
import { openScreen } from 'test/open-screen';

import { ParticipantEventKey } from '~/domain/test-programme/participant-event-keys';
import { getParticipantEvents } from '~/services/journal/participant-event-thunks';
import { loadUser } from '~/shared/member/member-thunks';
import { setInitialTestResultsDates } from '~/store/slices/auth';

import { SurveyTaskScreen } from './SurveyTaskScreen';

it.each([
  ['before the results', undefined, true],
  ['once results depend on it', '2027-01-04', false],
])('%s, the screen says if the survey can be retaken', async (_when, shippedAt, isOffered) => {
  const { store } = await startBackend('dora');
  await store.dispatch(loadUser());
  await store.dispatch(getParticipantEvents());
  store.dispatch(
    setInitialTestResultsDates({ bloodFatShippedAt: shippedAt, bloodSugarShippedAt: shippedAt }),
  );
  await openScreen({
    store,
    name: 'SurveyTask',
    screen: SurveyTaskScreen,
    params: { participantEventKey: ParticipantEventKey.SurveyCompleteAdvancedHealthAssessment },
  });
  const edit = await screen.findByRole('button', { name: 'Edit this task' });
  expect(edit.getAttribute('aria-disabled') !== 'true').toBe(isOffered);
  expect(screen.queryByText(/you may retake this survey/) !== null).toBe(isOffered);
});
