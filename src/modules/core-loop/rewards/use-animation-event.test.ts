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

it('goes on with the event, once, and not again when the time is up', () => {
  const { result, onEvent, wait } = waitFor(true);
  result.current({ name: 'hapticLight' });
  expect(onEvent).not.toHaveBeenCalled();
  result.current({ name: 'hasFinished' });
  result.current({ name: 'hasFinished' });
  wait(10_000);
  expect(onEvent).toHaveBeenCalledTimes(1);
});

it('goes on without the event when the time is up, counted from when it is awaited', () => {
  const { rerender, onEvent, wait } = waitFor(false);
  wait(10_000);
  rerender({ isAwaited: true });
  wait(2999);
  expect(onEvent).not.toHaveBeenCalled();
  wait(1);
  expect(onEvent).toHaveBeenCalledTimes(1);
});
