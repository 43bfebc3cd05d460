/** What comes of the work, if it comes in time. The work goes on all the same. */
export const within = <Result>(
  milliseconds: number,
  work: PromiseLike<Result>,
): Promise<Result | undefined> =>
  Promise.race([work, new Promise<undefined>((resolve) => setTimeout(resolve, milliseconds))]);
