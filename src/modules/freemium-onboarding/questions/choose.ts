/** What is kept of a question; nothing until it has been answered. */
export type Answer = string | undefined;

/** The result of that answer; the last one stands for all others, and for none. */
export const choose = <const Result>(
  answer: Answer,
  results: Readonly<Record<string, Result>>,
  otherwise: Result,
): Result => results[answer ?? ''] ?? otherwise;
