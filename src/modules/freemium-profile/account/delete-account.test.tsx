import { act, screen, waitFor } from '@testing-library/react';
import userEvent from '@testing-library/user-event';
import { leaveUnanswered, startBackend } from 'test/backend';
import { openScreen } from 'test/open-screen';

import { identityKit } from '~/platform/identity/kit';
import { repeatFailedQueries } from '~/services/base/repeat-failed-queries';
import { DialogHost } from '~/shared/dialogs/DialogHost';

import { DeleteAccountScreen } from './DeleteAccountScreen';

async function openDeletion() {
  const backend = await startBackend('fiona');
  const View = () => (
    <>
      <DeleteAccountScreen />
      <DialogHost />
    </>
  );
  return {
    ...backend,
    open: () => openScreen({ store: backend.store, name: 'DeleteAccount', screen: View }),
    async confirm() {
      await userEvent.type(screen.getByPlaceholderText('Type delete'), 'delete');
      await userEvent.click(screen.getByTestId('delete-account-button'));
      await userEvent.click(await screen.findByRole('button', { name: 'Delete' }));
    },
    async isDeleted() {
      await waitFor(() => expect(identityKit.getUser()).toBeNull());
      expect(JSON.stringify(backend.store.getState().notifications)).not.toContain('wasn’t deleted');
    },
  };
}

test('deleting an account shows no error if only the response was lost', async () => {
  const { control, open, confirm, isDeleted } = await openDeletion();
  await open();
  await control({ fault: 'lost-answer', path: 'gdpr', times: 1 });
  await confirm();
  await isDeleted();
});

test('an account can be deleted even if its email address has to be requested again', async () => {
  const { store, open, confirm, isDeleted } = await openDeletion();
  const hearAgain = leaveUnanswered(({ url }) => url.includes('members/me'));
  await open();
  await confirm();
  hearAgain();
  const now = Date.now();
  jest.spyOn(Date, 'now').mockReturnValueOnce(now + 20_000);
  await act(async () => store.dispatch(repeatFailedQueries()));
  await isDeleted();
});
