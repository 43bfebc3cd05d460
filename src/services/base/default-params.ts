/**
 * Adds default parameters to a query. They are calculated for each request, and the caller can override them.
 */
export function withDefaultParams<Params extends object, Rest extends unknown[], Result>(
  query: (params: Params, ...rest: Rest) => Result,
  defaults: () => Partial<Params>,
) {
  return (params: Params, ...rest: Rest): Result => query({ ...defaults(), ...params }, ...rest);
}
