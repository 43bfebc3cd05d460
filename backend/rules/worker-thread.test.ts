/** @jest-environment node */
import { Worker } from 'node:worker_threads';

import { createThread } from './worker-thread.ts';

/** A worker that first sends its result, and then notifies those who wait for a change of the input. */
const WORKER = `require('node:worker_threads').parentPort.on('message', ({ input, result }) => {
  result.postMessage('read');
  Atomics.store(input, 0, 1);
  Atomics.notify(input, 0);
})`;

test('if a task is aborted just as its result arrives, the next task still gets a result', async () => {
  const read = createThread<Int32Array, string>(() => new Worker(WORKER, { eval: true }));
  const [input, next] = [1, 2].map(() => new Int32Array(new SharedArrayBuffer(4)));
  const member = new AbortController();
  const result = read(input!, member.signal);
  await new Promise(setImmediate);
  // Blocks this thread, so that the abort comes before the result is received.
  Atomics.wait(input!, 0, 0, 10_000);
  member.abort();
  expect(await result).toBe('read');
  expect(await read(next!)).toBe('read');
});
