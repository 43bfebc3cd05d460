import { act, fireEvent, screen } from '@testing-library/react';
import { leaveUnanswered, startBackend } from 'test/backend';
import { openScreen } from 'test/open-screen';

import * as dialogs from '~/platform/dialogs';

import { ScanBoxScreen } from './ScanBoxScreen';

it('on a slow network, the scan screen shows that it is loading, and continues after ten seconds', async () => {
  jest.useFakeTimers({ advanceTimers: true });
  const { store } = await startBackend('kira');
  jest.spyOn(dialogs, 'promptForText').mockImplementation((_, take) => take('123456-BOX1'));
  await openScreen({ store, name: 'ScanBox', screen: ScanBoxScreen, leadsTo: ['SelectStudyStartDate'] });
  const hearAgain = leaveUnanswered();
  fireEvent.click(screen.getByText('Enter barcode manually'));
  await screen.findByLabelText('Loading');
  await act(() => jest.advanceTimersByTimeAsync(10_000));
  screen.getByText('SelectStudyStartDate');
  expect(store.getState().task.unsentKitBarcode).toBe('123456-BOX1');
  hearAgain();
  jest.useRealTimers();
});
