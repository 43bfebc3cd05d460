/** For `onQueryStarted`: a failure is told to the caller of the endpoint, and here it only means that nothing has changed. */
export const answerOf = <Answer>(queryFulfilled: Promise<{ data: Answer }>): Promise<Answer | undefined> =>
  queryFulfilled.then(
    ({ data }) => data,
    () => undefined,
  );
