import { act, screen } from '@testing-library/react';
import userEvent from '@testing-library/user-event';
import { startBackend } from 'test/backend';
import { openScreen } from 'test/open-screen';

import * as clipboard from '~/platform/clipboard';
import { addRequestInfo } from '~/store/slices/dev';

import { DevUserRequestLogsScreen } from './DevUserRequestLogsScreen';

const times = { startTime: '2024-02-05T09:30:00.000Z', endTime: '2024-02-05T09:30:01.500Z' };
const answered = { method: 'GET', url: 'http://host/foods', status: 503, traceId: null, ...times };
const unanswered = { method: 'POST', url: 'http://host/meals', ...times };

test('requests appear when they end, and can be copied and cleared', async () => {
  const copyText = jest.spyOn(clipboard, 'copyText').mockResolvedValueOnce().mockRejectedValueOnce('refused');
  const { store } = await startBackend('rosa');
  store.dispatch(addRequestInfo(answered));
  await openScreen({ store, name: 'UserRequestLogs', screen: DevUserRequestLogsScreen });
  expect(screen.getByText('Status: 503').style.color).toBe('rgb(189, 61, 36)');
  act(() => void store.dispatch(addRequestInfo(unanswered)));
  expect((await screen.findByText('Status:')).style.color).toBe('rgb(170, 172, 173)');
  expect(screen.getAllByText('Trace ID: N/A')).toHaveLength(2);

  const toast = () => store.getState().notifications.notification?.message;
  await userEvent.click(screen.getByText('Copy logs'));
  expect(JSON.parse(copyText.mock.calls[0]![0])).toEqual([answered, unanswered]);
  expect(toast()).toEqual({ body: 'Logs copied to clipboard' });
  await userEvent.click(screen.getByText('Copy logs'));
  expect(toast()).toEqual({ body: 'The logs could not be copied' });

  await userEvent.click(screen.getByText('Clear logs'));
  screen.getByText('No logs');
});
