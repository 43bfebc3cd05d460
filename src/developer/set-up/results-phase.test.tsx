import { act, screen, waitFor } from '@testing-library/react';
import userEvent from '@testing-library/user-event';
import type { FunctionComponent } from 'react';
import { startBackend } from 'test/backend';
import { openScreen } from 'test/open-screen';

import { getParticipantEvents } from '~/services/journal/participant-event-thunks';
import { DialogHost } from '~/shared/dialogs/DialogHost';
import { reloadProfile } from '~/shared/member/member-thunks';
import { reloadTestingHistory } from '~/shared/member/reload-testing-history';
import { selectMetabolicResultsShippedAt } from '~/store/slices/auth-selectors';

import { DevStartInsightsPhaseScreen } from './DevStartInsightsPhaseScreen';
import { DevUpdateStudyStartDateScreen } from './DevUpdateStudyStartDateScreen';

async function openTool(
  member: string,
  name: 'DevStartInsightsPhase' | 'DevUpdateStudyStartDate',
  Tool: FunctionComponent,
) {
  const { store, control } = await startBackend(member);
  await control({ flag: 'enable_dev_menu_access', variation: 'on' });
  await act(async () => {
    await Promise.all([store.dispatch(reloadProfile()), store.dispatch(getParticipantEvents())]);
    await reloadTestingHistory(store.dispatch);
  });
  const ToolWithDialogs = () => (
    <>
      <Tool />
      <DialogHost />
    </>
  );
  await openScreen({ store, name, screen: ToolWithDialogs, leadsTo: ['DevMenu'], cameFrom: 'DevMenu' });
  return () => Boolean(selectMetabolicResultsShippedAt(store.getState()));
}

test('results appear at once when a tester sets their date', async () => {
  const hasResults = await openTool('paula', 'DevStartInsightsPhase', DevStartInsightsPhaseScreen);
  expect(hasResults()).toBe(false);
  await userEvent.click(await screen.findByText('Set insights phase start date'));
  await waitFor(() => expect(hasResults()).toBe(true));
});

test('results disappear at once when a tester moves the test into the future', async () => {
  const hasResults = await openTool('rosa', 'DevUpdateStudyStartDate', DevUpdateStudyStartDateScreen);
  expect(hasResults()).toBe(true);
  await userEvent.type(screen.getByRole('spinbutton'), '{ArrowDown>60/}');
  await userEvent.click(screen.getByText('Set study start date'));
  await userEvent.click(await screen.findByText('Cancel'));
  await waitFor(() => expect(hasResults()).toBe(false));
});
