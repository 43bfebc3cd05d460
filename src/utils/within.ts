/** Returns the result of `work`, or `undefined` if it takes too long. Doesn't cancel `work`. */
export function within<Result>(milliseconds: number, work: PromiseLike<Result>): Promise<Result | undefined> {
  let timer: ReturnType<typeof setTimeout> | undefined;
  const end = new Promise<undefined>((resolve) => {
    timer = setTimeout(() => resolve(undefined), milliseconds);
  });
  return Promise.race([work, end]).finally(() => clearTimeout(timer));
}
