import { screen, waitFor } from '@testing-library/react';
import userEvent from '@testing-library/user-event';
import { startBackend } from 'test/backend';
import { openScreen } from 'test/open-screen';

import { DialogHost } from '~/shared/dialogs/DialogHost';
import { selectNotifications } from '~/store/slices/notifications';

import { LoggingOnboardingTasksScreen } from './LoggingOnboardingTasksScreen';

const ScreenWithDialogs = () => (
  <>
    <LoggingOnboardingTasksScreen />
    <DialogHost />
  </>
);

test('a removed task disappears once the server has recorded this, and a failure shows a message', async () => {
  const { store, control } = await startBackend('paula');
  await openScreen({ store, name: 'LoggingOnboardingTasks', screen: ScreenWithDialogs });
  const toast = () => selectNotifications(store.getState())?.message.body;
  const remove = async () => {
    await userEvent.click(screen.getByLabelText('Options for “Scan a barcode”'));
    await userEvent.click(await screen.findByText('Remove task'));
  };

  await control({ fault: '500', path: 'participant-events', times: 1 });
  await remove();
  await waitFor(() => expect(toast()).toBe('Sorry, something went wrong'));
  screen.getByText('0/5 complete');

  await remove();
  await screen.findByText('0/4 complete');
  expect(toast()).toBe('Task has been removed');
  expect(screen.queryByText('Scan a barcode')).toBeNull();
});
