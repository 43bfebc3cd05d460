import { screen } from '@testing-library/react';
import userEvent from '@testing-library/user-event';
import { hearNothing, startBackend } from 'test/backend';
import { openScreen } from 'test/open-screen';

import * as dialogs from '~/platform/dialogs';

import { ScanBoxScreen } from './ScanBoxScreen';

it('shows that a scan is on its way while the network takes its time', async () => {
  const { store } = await startBackend('kira');
  jest.spyOn(dialogs, 'promptForText').mockImplementation((_, take) => take('123456-BOX1'));
  await openScreen({ store, name: 'ScanBox', screen: ScanBoxScreen });
  hearNothing();
  await userEvent.click(screen.getByText('Enter barcode manually'));
  await screen.findByLabelText('Loading');
});
