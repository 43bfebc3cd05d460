import { screen } from '@testing-library/react';
import { openScreen } from 'test/open-screen';
import { startBackend } from 'test/backend';

import { PaymentsScreen } from './PaymentsScreen';

test('before the membership begins, it is due soon, and the kit on its own days', async () => {
  const { store } = await startBackend('paula');
  await openScreen({ store, name: 'Payments', screen: PaymentsScreen });
  const dueSoon = await screen.findByText('Due soon*');
  expect(dueSoon.parentElement?.textContent).toContain('4 month membership');
  expect(screen.getAllByText(/^Test kit \(instalment/)).toHaveLength(6);
});
