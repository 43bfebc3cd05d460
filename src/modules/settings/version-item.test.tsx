import { screen, waitFor } from '@testing-library/react';
import userEvent from '@testing-library/user-event';
import { startBackend } from 'test/backend';
import { openScreen } from 'test/open-screen';

import { selectNotifications } from '~/store/slices/notifications';

import { UserSettingsScreen } from './UserSettingsScreen';

jest.mock('~/platform/updates', () => ({
  isUpdateAvailable: async () => true,
  installUpdate: () => Promise.reject(new Error('The connection was lost')),
}));

test('a failed update of the app shows an error', async () => {
  const { store } = await startBackend('rosa');
  await openScreen({ store, name: 'UserSettings', screen: UserSettingsScreen });
  await userEvent.click(await screen.findByText('Update now'));
  await waitFor(() =>
    expect(selectNotifications(store.getState())?.message.body).toMatch('An error occurred while updating'),
  );
});
