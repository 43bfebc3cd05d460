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

test('runs tasks in the order in which they were given, also when one fails', () => {
  const done: string[] = [];
  // Ends the interaction after 100 ms, exactly when the third task is ready to run (68 + 32 ms).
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
