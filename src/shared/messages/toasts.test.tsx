import { act, render, screen } from '@testing-library/react';
import { initialWindowMetrics, SafeAreaProvider } from 'react-native-safe-area-context';

import { lazyScreen } from '~/shared/navigation/lazy-screen';

import { ErrorToast } from './ErrorToast';
import { ToastHost } from './ToastHost';
import { hideToast, showToastCard, type ToastConfig } from './toasts';

const pass = (milliseconds: number) => act(() => jest.advanceTimersByTimeAsync(milliseconds));
const show = (text1: string) =>
  act(async () => showToastCard({ type: 'error', props: { text1 }, visibilityTime: 1000 }));

beforeEach(() => jest.useFakeTimers());
afterEach(() => jest.useRealTimers());

const renderHost = (error: ToastConfig['error']) =>
  render(
    <SafeAreaProvider initialMetrics={initialWindowMetrics}>
      <ToastHost config={{ error } as ToastConfig} />
    </SafeAreaProvider>,
  );

it('shows one toast at a time, each for its own time', async () => {
  renderHost(ErrorToast);
  await show('Photo capture error');
  await pass(900);
  await show('Another error');
  expect(screen.queryByText('Photo capture error')).toBeNull();
  await pass(900);
  screen.getByText('Another error');
  await pass(500);
  expect(screen.queryByText('Another error')).toBeNull();

  await show('The last error');
  act(hideToast);
  expect(screen.queryByText('The last error')).toBeNull();
});

it('shows a toast for its whole time even if its code loads late', async () => {
  renderHost(lazyScreen(() => new Promise((resolve) => setTimeout(resolve, 3000, ErrorToast))));
  await show('Photo capture error');
  await pass(3000);
  await pass(900);
  screen.getByText('Photo capture error');
  await pass(500);
  expect(screen.queryByText('Photo capture error')).toBeNull();
});
