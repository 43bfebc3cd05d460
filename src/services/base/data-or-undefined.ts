/**
 * Returns the response, or `undefined` if the request failed. For `onQueryStarted`: the caller of the
 * endpoint gets the error.
 */
export const dataOrUndefined = <Answer>(
  queryFulfilled: Promise<{ data: Answer }>,
): Promise<Answer | undefined> =>
  queryFulfilled.then(
    ({ data }) => data,
    () => undefined,
  );
