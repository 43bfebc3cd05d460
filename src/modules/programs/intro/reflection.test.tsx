import { act, screen } from '@testing-library/react';
import userEvent from '@testing-library/user-event';
import { startBackend } from 'test/backend';
import { openScreen } from 'test/open-screen';
import { skipToTask } from 'test/skip-to-task';

import { programsEndpoints } from '~/services/programs/endpoints';
import { selectActiveLevelAndTaskIDs } from '~/store/slices/program';
import { navigationRef, type AppRoutes } from '~/utils/navigation';

import { ProgramTaskIntroScreen } from './ProgramTaskIntroScreen';

test('submitting a reflection again opens the overview if its celebration didn’t', async () => {
  const { store } = await startBackend('stella');
  const { enrollUserToSpecificProgramVersion } = programsEndpoints.endpoints;
  const enrolment = { internalId: 'kiv_foundations', version: '3.8' };
  const program = await store.dispatch(enrollUserToSpecificProgramVersion.initiate(enrolment)).unwrap();
  await skipToTask(store.dispatch, program, 'foundations-1-reflect');
  await openScreen({
    store,
    name: 'ProgramTaskIntro',
    screen: ProgramTaskIntroScreen,
    params: selectActiveLevelAndTaskIDs(store.getState()),
    leadsTo: ['GenericForm', 'HomeTabs', 'ProgramOverview'],
  });
  await userEvent.click(screen.getByText('Start'));
  await screen.findByText('GenericForm');
  const form = navigationRef.getCurrentRoute()?.params as AppRoutes['GenericForm'];
  await act(() => form.onFormSubmitSuccess!());
  screen.getByText('GenericForm');
  await act(() => form.onFormSubmitSuccess!());
  screen.getByText('ProgramOverview');
});
