import { act, screen } from '@testing-library/react';
import userEvent from '@testing-library/user-event';
import { startBackend } from 'test/backend';
import { openScreen } from 'test/open-screen';

import { companionTabEndpoints } from '~/services/companion-tab/endpoints';
import { programsEndpoints } from '~/services/programs/endpoints';
import type { ServerProgram } from '~/services/programs/types';
import { DialogHost } from '~/shared/dialogs/DialogHost';
import { selectActiveLevelIndex } from '~/store/slices/program';

import { DevActiveProgramUtilsScreen } from './DevActiveProgramUtilsScreen';
import { DevProgramsScreen } from './DevProgramsScreen';
import { sortByPhase } from './phases';

test('programmes are sorted by phase, with deleted ones last', () => {
  const programs = ['DELETED', undefined, 'TEST', 'LIVE', undefined].map(
    (phase, place) => ({ id: String(place), phase }) as ServerProgram,
  );
  expect(sortByPhase(programs).map(({ id }) => id)).toEqual(['3', '2', '1', '4', '0']);
});

async function startProgram() {
  const { store } = await startBackend('rosa');
  await act(async () => {
    await store.dispatch(programsEndpoints.endpoints.getUserProgram.initiate({ id: 'rosa-program' }));
  });
  return store;
}

test('a member who leaves their programme can be invited to another, which then appears on the home tab', async () => {
  const store = await startProgram();
  const Screen = () => (
    <>
      <DevProgramsScreen />
      <DialogHost />
    </>
  );
  await openScreen({ store, name: 'DevPrograms', screen: Screen });
  await userEvent.click(await screen.findByText('Unenroll'));
  await userEvent.click(await screen.findByText('OK'));
  const invitations = await screen.findAllByText('Invite');
  expect(screen.queryByText('Unenroll')).toBeNull();
  await userEvent.click(invitations.at(-1)!);
  await screen.findByText('Invited successfully');
  await userEvent.click(screen.getByText('OK'));
  const { getTab } = companionTabEndpoints.endpoints;
  const { components } = await store
    .dispatch(getTab.initiate({ v: 'V10', 'X-Feature-Flags': '{}' }))
    .unwrap();
  const programs = components.filter(({ name }) => name.includes('PROGRAM'));
  expect(programs).toMatchObject([{ payload: { programInternalId: 'kiv_your_results' } }]);
});

test('fast-forwarding moves the member to the chosen level and task', async () => {
  const store = await startProgram();
  const Screen = () => (
    <>
      <DevActiveProgramUtilsScreen />
      <DialogHost />
    </>
  );
  await openScreen({ store, name: 'DevActiveProgramUtils', screen: Screen });
  await userEvent.click(screen.getByText(/^Level 1 - /));
  await userEvent.click(screen.getByText(/^Task 2 - /));
  await userEvent.click(screen.getByText(/^Level 2 - /));
  screen.getByText('No task selected');
  await userEvent.click(screen.getByText(/^Task 1 - /));
  await userEvent.click(screen.getByText('Fast forward'));
  await screen.findByText('Success! Fast forwarded to: Level 2, Task 1');
  expect(selectActiveLevelIndex(store.getState())).toBe(1);
});
