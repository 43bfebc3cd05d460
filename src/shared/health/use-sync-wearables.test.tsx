import { renderHook, waitFor } from '@testing-library/react';
import type { ReactNode } from 'react';
import { Provider } from 'react-redux';
import { startBackend } from 'test/backend';
import { leaveAndReturn } from 'test/leave-and-return';

import { selectLastSyncedWearableDataDate } from '~/store/slices/core-loop';

import { useSyncWearables } from './use-sync-wearables';

afterEach(() => jest.useRealTimers());

test('if the app keeps running, the previous day is sent when the member returns to it', async () => {
  jest.useFakeTimers({ now: new Date(2027, 4, 13, 0, 30), advanceTimers: true });
  const { store } = await startBackend('frank');
  const lastSent = () => selectLastSyncedWearableDataDate(store.getState());
  const wrapper = ({ children }: { children: ReactNode }) => <Provider store={store}>{children}</Provider>;
  renderHook(() => useSyncWearables(false), { wrapper });
  await waitFor(() => expect(lastSent()).toBe(new Date(2027, 4, 12).toISOString()));

  jest.setSystemTime(new Date(2027, 4, 14, 7));
  leaveAndReturn();
  await waitFor(() => expect(lastSent()).toBe(new Date(2027, 4, 13).toISOString()));
});
