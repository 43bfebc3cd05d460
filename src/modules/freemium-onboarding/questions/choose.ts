/** Key of the option that the member chose. `undefined` until they have answered. */
export type Answer = string | undefined;

/** Returns the result for this answer, or `otherwise` if the answer is missing or not in `results`. */
export const choose = <const Result>(
  answer: Answer,
  results: Readonly<Record<string, Result>>,
  otherwise: Result,
): Result => results[answer ?? ''] ?? otherwise;
