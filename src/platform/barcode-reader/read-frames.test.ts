import { readFrames } from './read-frames';

test('stopping ends the worker, and its later errors aren’t reported', () => {
  const worker = { postMessage: jest.fn(), onerror: undefined as ((failure: object) => void) | undefined };
  Object.assign(globalThis, { Worker: jest.fn(() => worker) });
  const onFailure = jest.fn();
  const stop = readFrames(document.createElement('video'), { types: [], onBarcode: jest.fn(), onFailure });
  stop();
  expect(worker.postMessage).toHaveBeenCalledWith('end');
  worker.onerror?.({ message: 'failed to load' });
  expect(onFailure).not.toHaveBeenCalled();
});
