import { fireEvent, screen, waitFor } from '@testing-library/react';
import { openScreen } from 'test/open-screen';
import { startBackend } from 'test/backend';

import { navigationRef } from '~/utils/navigation';

import { PaymentsScreen } from './PaymentsScreen';

test('before the membership begins, only the next payment is shown, as due soon', async () => {
  const { store } = await startBackend('paula');
  await openScreen({ store, name: 'Payments', screen: PaymentsScreen });
  const dueSoon = await screen.findByText('Due soon*');
  expect(dueSoon.parentElement?.textContent).toContain('Test kit (instalment');
  expect(screen.queryByText(/^Due \d/)).toBeNull();
});

test('if the payments can’t be loaded, the member can try again or contact the team', async () => {
  const { store, control } = await startBackend('rosa');
  await control({ fault: '500', path: 'payments' });
  const open = () =>
    openScreen({
      store,
      name: 'Payments',
      screen: PaymentsScreen,
      cameFrom: 'HomeTabs',
      leadsTo: ['HomeTabs'],
    });
  const openChat = jest.spyOn(window, 'open').mockReturnValue(null);
  const { unmount } = await open();
  fireEvent.click(await screen.findByRole('button', { name: 'Contact us' }));
  await waitFor(() => expect(navigationRef.getCurrentRoute()?.name).toBe('HomeTabs'));
  expect(openChat).toHaveBeenCalled();
  unmount();

  await open();
  await control({ fault: 'none' });
  fireEvent.click(await screen.findByRole('button', { name: 'Try again' }));
  await screen.findByText('FAQs');
});
