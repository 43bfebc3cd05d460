import { readFrames } from './read-frames';

test('a reader that stops while it still loads reports no failure', () => {
  class LoadingWorker {
    onerror?: (failure: Event) => void;
    terminate() {
      this.onerror?.(new Event('error'));
    }
  }
  Object.assign(globalThis, { Worker: LoadingWorker });
  const onFailure = jest.fn();
  const stop = readFrames(document.createElement('video'), { types: [], onBarcode: jest.fn(), onFailure });
  stop();
  expect(onFailure).not.toHaveBeenCalled();
});
