import { screen } from '@testing-library/react';
import userEvent from '@testing-library/user-event';
import { startBackend } from 'test/backend';
import { openScreen } from 'test/open-screen';

import { kameleeonClient } from '~/platform/feature-flags';
import { reloadProfile } from '~/shared/member/member-thunks';

import { DevKameleoonFlagsScreen } from './DevKameleoonFlagsScreen';

test('each flag that has a variation is listed, and can be found by its name', async () => {
  jest
    .spyOn(kameleeonClient, 'getFeatureFlags')
    .mockReturnValue(['alpha', 'broken', 'beta'].map((key) => ({ key })));
  jest.spyOn(kameleeonClient, 'getVariationKey').mockImplementation((visitor, key) => {
    if (key === 'broken') throw new Error('No such flag');
    return `${key} of ${visitor}`;
  });
  const { store } = await startBackend('wanda');
  await openScreen({ store, name: 'DevKameleoonFlags', screen: DevKameleoonFlagsScreen });
  screen.getByText('No feature flags');

  await kameleeonClient.initialize();
  await store.dispatch(reloadProfile());
  await screen.findByText('alpha of wanda');
  expect(screen.getAllByText(/^fk_/).map((key) => key.textContent)).toEqual(['fk_alpha', 'fk_beta']);
  await userEvent.type(screen.getByPlaceholderText('Kameleoon flagname'), 'FK_B');
  expect(screen.getAllByText(/^fk_/).map((key) => key.textContent)).toEqual(['fk_beta']);
});
