import { afterInteractions, startInteraction } from '~/platform/deferred-work';

beforeEach(() => jest.useFakeTimers());
afterEach(() => jest.useRealTimers());

test('a task waits until all interactions have ended', () => {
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

test('tasks run in the order in which they were added, even if one of them throws', () => {
  const done: string[] = [];
  // A new task waits 32 ms (`TIME_TO_BEGIN`). The third one is added after 68 ms, so it is ready after 100 ms,
  // exactly when the interaction ends.
  setTimeout(startInteraction(), 100);
  afterInteractions(() => done.push('first'));
  afterInteractions(() => {
    throw new Error('second');
  });
  jest.advanceTimersByTime(68);
  afterInteractions(() => done.push('third'));
  expect(() => jest.advanceTimersByTime(100)).toThrow('second');
  jest.advanceTimersByTime(100);
  expect(done).toEqual(['first', 'third']);
});

test('an interaction that never ends only delays tasks for a second, and cancelled tasks don’t run', () => {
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
