import { act, fireEvent, screen } from '@testing-library/react';
import { leaveUnanswered, startBackend } from 'test/backend';
import { openScreen } from 'test/open-screen';

import { triggerSuccessHaptic } from '~/platform/haptics';

import { YourResultsLoadingScreen } from './YourResultsLoadingScreen';

jest.mock('~/platform/haptics');
jest.mock('lottie-web/build/player/lottie_light.min', () => ({
  __esModule: true,
  default: { loadAnimation: () => new Promise(() => undefined) },
}));

test('the results open even if the connection hangs', async () => {
  jest.useFakeTimers({ advanceTimers: true });
  const { store } = await startBackend('mona');
  await openScreen({
    store,
    name: 'YourResultsLoading',
    screen: YourResultsLoadingScreen,
    params: { type: 'metabolic' },
    leadsTo: ['HomeTabs', 'Profile'],
  });
  // Waits until the button is visible, which triggers the haptic feedback.
  for (let second = 0; second < 10; second++) await act(() => jest.advanceTimersByTimeAsync(1000));
  expect(triggerSuccessHaptic).toHaveBeenCalledTimes(1);

  leaveUnanswered();
  fireEvent.click(screen.getByText('View my results'));
  await act(() => jest.advanceTimersByTimeAsync(10_000));
  screen.getByText('Profile');
  jest.useRealTimers();
});
