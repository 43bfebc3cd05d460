import { screen, waitFor } from '@testing-library/react';
import userEvent from '@testing-library/user-event';
import { startBackend } from 'test/backend';
import { openScreen } from 'test/open-screen';

import { selectMetabolicResultsShippedAt } from '~/store/slices/auth-selectors';

import { DevStartInsightsPhaseScreen } from './DevStartInsightsPhaseScreen';

test('results that a tester has brought are there at once', async () => {
  const { store, control } = await startBackend('paula');
  await control({ flag: 'enable_dev_menu_access', variation: 'on' });
  await openScreen({
    store,
    name: 'DevStartInsightsPhase',
    screen: DevStartInsightsPhaseScreen,
    leadsTo: ['DevMenu'],
    cameFrom: 'DevMenu',
  });
  await userEvent.click(await screen.findByText('Set insights phase start date'));
  await waitFor(() => expect(selectMetabolicResultsShippedAt(store.getState())).toBeDefined());
});
