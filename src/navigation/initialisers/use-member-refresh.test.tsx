import { act, renderHook, waitFor } from '@testing-library/react';
import type { ReactNode } from 'react';
import { AppState } from 'react-native';
import { Provider } from 'react-redux';
import { startBackend } from 'test/backend';

import { clearCrashReports, getCrashReports } from '~/platform/crash-reports/reports';
import { reloadProfile } from '~/shared/member/member-thunks';
import { selectMetabolicResultsShippedAt } from '~/store/slices/auth-selectors';
import { selectIsJournalViewingDateToday, updateViewingDate } from '~/store/slices/journal';

import { useMemberRefresh } from './use-member-refresh';

const HOUR_MS = 3_600_000;

afterEach(() => jest.restoreAllMocks());

test('whoever comes back finds newer results, and today’s diary after two hours', async () => {
  const { store, control } = await startBackend('rosa');
  await store.dispatch(reloadProfile());
  store.dispatch(updateViewingDate(new Date(2025, 0, 1)));

  const listen = jest.spyOn(AppState, 'addEventListener');
  const wrapper = ({ children }: { children: ReactNode }) => <Provider store={store}>{children}</Provider>;
  renderHook(useMemberRefresh, { wrapper });
  const [, change] = listen.mock.calls[0]!;
  const leaveFor = async (hours: number) => {
    jest.useFakeTimers({ now: Date.now() - hours * HOUR_MS });
    change('background');
    jest.useRealTimers();
    await act(async () => change('active'));
  };

  await leaveFor(1.9);
  await waitFor(() => expect(selectMetabolicResultsShippedAt(store.getState())).toBeTruthy());
  expect(selectIsJournalViewingDateToday(store.getState())).toBe(false);

  clearCrashReports();
  await control({ fault: '500', path: '/results/me' });
  await leaveFor(2);
  await waitFor(() => expect(selectIsJournalViewingDateToday(store.getState())).toBe(true));
  await waitFor(() => expect(getCrashReports().map(({ title }) => title)).toContain('Testing history error'));
});
