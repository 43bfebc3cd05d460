/**
 * Marks the promise as done once it is, so that `use` reads its value without a pause: React holds back whatever
 * had to wait, even for an instant, for another 300 ms.
 */
export function trackPromise<Value>(promise: Promise<Value>): Promise<Value> {
  promise.then(
    (value) => Object.assign(promise, { status: 'fulfilled', value }),
    () => undefined,
  );
  return promise;
}
