import { act, render, renderHook, waitFor } from '@testing-library/react';
import { setTimeout as wait } from 'node:timers/promises';
import type { ReactNode } from 'react';
import { Provider } from 'react-redux';
import { startBackend } from 'test/backend';

import { reloadProfile } from '~/shared/member/member-thunks';

import { NotificationsScheduler } from './NotificationsScheduler';
import { useScanReminderInputs, useTaskAbsoluteReminderInputs } from './use-reminder-inputs';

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

test.each([
  ['what was eaten', '/meals', useScanReminderInputs],
  ['whether there is a retest', '/testingcycle-service', useTaskAbsoluteReminderInputs],
])('while it isn’t known %s, reminders stay as they are', async (_, path, useInputs) => {
  const { store, control } = await startBackend('tessa');
  await store.dispatch(reloadProfile());
  await control({ fault: '500', path });
  const wrapper = ({ children }: { children: ReactNode }) => (
    <Provider store={store}>
      <NotificationsScheduler />
      {children}
    </Provider>
  );
  const { result } = renderHook(useInputs, { wrapper });
  expect(result.current).toBeUndefined();
});
