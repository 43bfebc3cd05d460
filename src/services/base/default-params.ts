/** Fills in arguments, worked out anew for every request, that the caller may still overrule. */
export function withDefaultParams<Params extends object, Rest extends unknown[], Result>(
  query: (params: Params, ...rest: Rest) => Result,
  defaults: () => Partial<Params>,
) {
  return (params: Params, ...rest: Rest): Result => query({ ...defaults(), ...params }, ...rest);
}
