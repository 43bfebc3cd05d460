import { act, render, screen } from '@testing-library/react';
import { initialWindowMetrics, SafeAreaProvider } from 'react-native-safe-area-context';

import { ErrorToast } from './ErrorToast';
import { ToastHost } from './ToastHost';
import { hideToast, showToastCard, type ToastConfig } from './toasts';

const pass = (milliseconds: number) => act(() => jest.advanceTimersByTimeAsync(milliseconds));
const show = (text1: string) =>
  act(() => showToastCard({ type: 'error', props: { text1 }, visibilityTime: 1000 }));

beforeEach(() => jest.useFakeTimers());
afterEach(() => jest.useRealTimers());

it('shows each toast for its own time, and one at a time', async () => {
  render(
    <SafeAreaProvider initialMetrics={initialWindowMetrics}>
      <ToastHost config={{ error: ErrorToast } as ToastConfig} />
    </SafeAreaProvider>,
  );
  show('Photo capture error');
  await pass(900);
  show('Another error');
  expect(screen.queryByText('Photo capture error')).toBeNull();
  await pass(900);
  screen.getByText('Another error');
  await pass(500);
  expect(screen.queryByText('Another error')).toBeNull();

  show('The last error');
  act(hideToast);
  expect(screen.queryByText('The last error')).toBeNull();
});
