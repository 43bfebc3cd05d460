import { screen } from '@testing-library/react';
import userEvent from '@testing-library/user-event';
import { startBackend } from 'test/backend';
import { openScreen } from 'test/open-screen';

import { DialogHost } from '~/shared/dialogs/DialogHost';
import { letterWritten } from '~/store/slices/outbox';

import { FreemiumProfileScreen } from './FreemiumProfileScreen';

test('logging out warns the member about a meal that hasn’t been saved', async () => {
  const { store } = await startBackend('fiona');
  store.dispatch(letterWritten({ subject: 'lunch', content: { id: 'lunch', dishes: [] }, hasFailed: true }));
  const Profile = () => (
    <>
      <FreemiumProfileScreen />
      <DialogHost />
    </>
  );
  await openScreen({ store, name: 'FreemiumProfile', screen: Profile });
  await userEvent.click(await screen.findByTestId('button-log-out'));
  await screen.findByText(/hasn’t been saved/);
  expect(screen.queryByText(/Your data is safe/)).toBeNull();
});
