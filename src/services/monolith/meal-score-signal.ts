let controller = new AbortController();
let askedFor = '';

/** Ends the newest request for the score of a meal that is being composed, once the next one begins. */
export const getMealScoreSignal = (): AbortSignal => controller.signal;

/** Members see one such score at a time: a new question makes the older one pointless, unless it is the same. */
export function cancelOlderMealScore(question: object) {
  const text = JSON.stringify(question);
  if (text === askedFor) return;
  askedFor = text;
  controller.abort();
  controller = new AbortController();
}
