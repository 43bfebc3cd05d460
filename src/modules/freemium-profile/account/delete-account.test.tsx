import { screen, waitFor } from '@testing-library/react';
import userEvent from '@testing-library/user-event';
import { startBackend } from 'test/backend';
import { openScreen } from 'test/open-screen';

import { DialogHost } from '~/shared/dialogs/DialogHost';
import { identityKit } from '~/platform/identity/kit';

import { DeleteAccountScreen } from './DeleteAccountScreen';

test('whose account is deleted is not told that it wasn’t, though the answer got lost', async () => {
  const { store, control } = await startBackend('fiona');
  const View = () => (
    <>
      <DeleteAccountScreen />
      <DialogHost />
    </>
  );
  await openScreen({ store, name: 'DeleteAccount', screen: View });
  await userEvent.type(screen.getByPlaceholderText('Type delete'), 'delete');
  await control({ fault: 'lost-answer', path: 'gdpr', times: 1 });
  await userEvent.click(screen.getByTestId('delete-account-button'));
  await userEvent.click(await screen.findByRole('button', { name: 'Delete' }));
  await waitFor(() => expect(identityKit.getUser()).toBeNull());
  expect(JSON.stringify(store.getState().notifications)).not.toContain('wasn’t deleted');
});
