import { fireEvent, screen } from '@testing-library/react';
import { startBackend } from 'test/backend';
import { openScreen } from 'test/open-screen';

import { programsEndpoints } from '~/services/programs/endpoints';
import { updateProgramChallenge } from '~/services/programs/update-user-program';
import { selectActiveLevelAndTaskIDs } from '~/store/slices/program';

import { ProgramChallengeProgressScreen } from './ProgramChallengeProgressScreen';

test('what has counted for a challenge can be asked for again when it doesn’t load', async () => {
  const { store, control } = await startBackend('stella');
  const { dispatch } = store;
  const { enrollUserToSpecificProgramVersion, fastForwardUserProgramUntil } = programsEndpoints.endpoints;
  const enrolment = { internalId: 'kiv_foundations', version: '3.8' };
  const { id } = await dispatch(enrollUserToSpecificProgramVersion.initiate(enrolment)).unwrap();
  await dispatch(fastForwardUserProgramUntil.initiate({ id, level: 3, task: 2 })).unwrap();
  await dispatch(updateProgramChallenge({ itemId: 'apple', actionType: 'SCAN', actionEntity: 'FOOD' }));

  await control({ fault: '500', path: '/foods/bulk', times: 1 });
  await openScreen({
    store,
    name: 'ProgramChallengeProgress',
    screen: ProgramChallengeProgressScreen,
    params: selectActiveLevelAndTaskIDs(store.getState()),
  });
  fireEvent.click(await screen.findByText('Try again'));
  expect(screen.queryByText(/^Nothing yet/)).toBeNull();
  await screen.findByText('Scanned today');
});
