/**
 * Returns the error that says what went wrong. If a server can't be reached, `fetch` only says "fetch failed", and the
 * reason is in `cause`. If the server has several addresses, the reasons are in `errors`.
 */
export function causeOf(error: unknown): Error {
  const { errors: [first] = [], cause = first } = error as Partial<AggregateError>;
  return cause ? causeOf(cause) : (error as Error);
}
