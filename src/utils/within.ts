/** What comes of the work, if it comes in time. The work goes on all the same. */
export function within<Result>(milliseconds: number, work: PromiseLike<Result>): Promise<Result | undefined> {
  let timer: ReturnType<typeof setTimeout> | undefined;
  const end = new Promise<undefined>((resolve) => {
    timer = setTimeout(() => resolve(undefined), milliseconds);
  });
  return Promise.race([work, end]).finally(() => clearTimeout(timer));
}
