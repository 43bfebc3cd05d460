import { act, renderHook } from '@testing-library/react';

import { useAnimationEvent } from './use-animation-event';

beforeEach(() => void jest.useFakeTimers());
afterEach(() => void jest.useRealTimers());

function waitFor(isAwaited: boolean) {
  const onEvent = jest.fn();
  const options = { name: 'hasFinished', onEvent, limit: 3000 };
  const view = renderHook((props) => useAnimationEvent({ ...options, ...props }), {
    initialProps: { isAwaited },
  });
  return { ...view, onEvent, wait: (ms: number) => act(() => jest.advanceTimersByTime(ms)) };
}

it('calls back once on the event, and not again after the time limit', () => {
  const { result, onEvent, wait } = waitFor(true);
  result.current({ name: 'hapticLight' });
  expect(onEvent).not.toHaveBeenCalled();
  result.current({ name: 'hasFinished' });
  result.current({ name: 'hasFinished' });
  wait(10_000);
  expect(onEvent).toHaveBeenCalledTimes(1);
});

it('calls back without the event after the time limit, which counts from when `isAwaited` turns true', () => {
  const { rerender, onEvent, wait } = waitFor(false);
  wait(10_000);
  rerender({ isAwaited: true });
  wait(2999);
  expect(onEvent).not.toHaveBeenCalled();
  wait(1);
  expect(onEvent).toHaveBeenCalledTimes(1);
});
