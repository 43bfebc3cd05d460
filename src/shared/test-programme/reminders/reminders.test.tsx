import { act, render, waitFor } from '@testing-library/react';
import { setTimeout as wait } from 'node:timers/promises';
import { Provider } from 'react-redux';
import { startBackend } from 'test/backend';

import { NotificationsScheduler } from './NotificationsScheduler';

test('meals that can’t be loaded are not asked for without end', async () => {
  const { store, control } = await startBackend('paula');
  await control({ fault: '500', path: '/meals' });
  const ask = jest.spyOn(globalThis, 'fetch');
  const asked = () => ask.mock.calls.filter(([request]) => (request as Request).url.includes('/meals/'));
  render(
    <Provider store={store}>
      <NotificationsScheduler />
    </Provider>,
  );
  await waitFor(() => expect(asked()).not.toEqual([]));
  await act(() => wait(1000));
  expect(asked().length).toBeLessThan(9);
});
