import { afterInteractions, startInteraction } from '~/platform/deferred-work';

beforeEach(() => jest.useFakeTimers());
afterEach(() => jest.useRealTimers());

test('runs a task once all that moves has come to rest', () => {
  const task = jest.fn();
  afterInteractions(task);
  const endFirst = startInteraction();
  const endSecond = startInteraction();
  jest.advanceTimersByTime(500);
  endFirst();
  jest.advanceTimersByTime(100);
  expect(task).not.toHaveBeenCalled();

  endSecond();
  jest.advanceTimersByTime(100);
  expect(task).toHaveBeenCalledTimes(1);
});

test('waits for nobody who forgets to end, and runs no cancelled task', () => {
  const task = jest.fn();
  const cancelled = jest.fn();
  startInteraction();
  afterInteractions(task);
  const cancel = afterInteractions(cancelled);
  jest.advanceTimersByTime(100);
  cancel();

  jest.advanceTimersByTime(1000);
  expect(task).toHaveBeenCalledTimes(1);
  expect(cancelled).not.toHaveBeenCalled();
});
