let controller = new AbortController();
let askedFor = '';

/**
 * Returns a signal for a meal score request. It aborts the request when the app needs the score of another
 * meal.
 */
export const getMealScoreSignal = (): AbortSignal => controller.signal;

/**
 * Aborts the previous request for a meal score, unless it's for the same meal. Members only see one such
 * score at a time.
 */
export function cancelOlderMealScore(question: object) {
  const text = JSON.stringify(question);
  if (text === askedFor) return;
  askedFor = text;
  controller.abort();
  controller = new AbortController();
}
