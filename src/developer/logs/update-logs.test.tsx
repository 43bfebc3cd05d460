import { screen, waitFor } from '@testing-library/react';
import { startBackend } from 'test/backend';
import { openScreen } from 'test/open-screen';

import { closeDialog, useOpenDialog } from '~/platform/dialogs';

import { DevExpoUpdateLogsScreen } from './DevExpoUpdateLogsScreen';

function ScreenWithAlert() {
  const dialog = useOpenDialog();
  return (
    <>
      <DevExpoUpdateLogsScreen />
      {dialog ? <button onClick={() => closeDialog(dialog.id)}>{dialog.title}</button> : null}
    </>
  );
}

const read = (label: string) => screen.getByText(`${label}:`).textContent;

test('the results of the checks appear together; if a check fails, an alert shows the reason instead', async () => {
  const { store, control } = await startBackend('frank');
  await control({ min_native_version: '9.0.0' });
  const { unmount } = await openScreen({ store, name: 'DevExpoUpdateLogs', screen: ScreenWithAlert });
  const isForced = () => read('should show force native update modal');
  await waitFor(() => expect(isForced()).toBe('should show force native update modal: true'));
  expect(read('should show force OTA update modal')).toBe('should show force OTA update modal: false');
  unmount();

  await control({ fault: 'offline', path: 'min-versions' });
  await openScreen({ store, name: 'DevExpoUpdateLogs', screen: ScreenWithAlert });
  await screen.findByText(/^Error fetching update logs, error: \{"name":/);
  expect(read('is native update available')).toBe('is native update available: null');
});
