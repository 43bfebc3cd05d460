import { act, screen, waitFor } from '@testing-library/react';
import userEvent from '@testing-library/user-event';
import { startBackend } from 'test/backend';
import { openScreen } from 'test/open-screen';

import { PaymentsScreen } from '~/modules/membership/payments/PaymentsScreen';
import { membershipEndpoints } from '~/services/membership/endpoints';
import { navigationRef } from '~/utils/navigation';

import { useRetries } from './use-retries';

function Payments() {
  useRetries();
  return <PaymentsScreen />;
}

test('a request without a response is repeated when the network is back', async () => {
  const { store } = await startBackend('rosa');
  const { fetch } = globalThis;
  globalThis.fetch = (input, init) =>
    String((input as Request).url).includes('payments') ? new Promise(() => undefined) : fetch(input, init);
  await openScreen({ store, name: 'Payments', screen: Payments });
  await waitFor(() => expect(screen.getAllByRole('progressbar')).not.toHaveLength(0));
  globalThis.fetch = fetch;
  const later = Date.now() + 60_000;
  jest.spyOn(Date, 'now').mockReturnValue(later);
  act(() => void window.dispatchEvent(new Event('online')));
  await screen.findByText('FAQs');
});

test('a failed request shows an error, and is repeated when the member returns to the screen or the network is back', async () => {
  const { store, control } = await startBackend('rosa');
  await control({ fault: '500', path: 'payments' });
  await openScreen({ store, name: 'Payments', screen: Payments, leadsTo: ['Membership'] });
  await userEvent.click(await screen.findByText('Try again'));
  await screen.findByText('Try again');
  await control({ fault: 'none' });
  act(() => navigationRef.navigate('Membership'));
  act(() => navigationRef.goBack());
  await screen.findByText('FAQs');

  await control({ fault: '500', path: 'payments' });
  const ask = membershipEndpoints.endpoints.getPayments.initiate(undefined, { forceRefetch: true });
  act(() => void store.dispatch(ask));
  await screen.findByText('Not up to date');
  screen.getByText('FAQs');
  await control({ fault: 'none' });
  act(() => void window.dispatchEvent(new Event('online')));
  await waitFor(() => expect(screen.queryByText('Not up to date')).toBeNull());
  screen.getByText('FAQs');
});
