/**
 * Marks the promise as fulfilled once it is, so that React's `use` can read its value without suspending.
 * React delays content that was suspended, however briefly, by another 300 ms.
 */
export function trackPromise<Value>(promise: Promise<Value>): Promise<Value> {
  promise.then(
    (value) => Object.assign(promise, { status: 'fulfilled', value }),
    () => undefined,
  );
  return promise;
}
