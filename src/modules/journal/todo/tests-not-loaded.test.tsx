import { screen } from '@testing-library/react';
import { startBackend } from 'test/backend';
import { openScreen } from 'test/open-screen';

import { loadUser } from '~/shared/member/member-thunks';

import { JournalScreen } from '../screens';

test('a test day without its test meals says that they are missing, until they are there', async () => {
  const { store, control } = await startBackend('tessa');
  await store.dispatch(loadUser());
  await control({ fault: '500', path: '/meals' });
  await openScreen({ store, name: 'JournalScreen', screen: JournalScreen });
  const missing = await screen.findByText('Your test meals and blood test didn’t load');
  await control({ fault: 'none' });
  screen.getAllByRole('button', { name: 'Try again' })[0]!.click();
  await screen.findByText(/Eat & log your breakfast muffins/);
  expect(missing.isConnected).toBe(false);
});
