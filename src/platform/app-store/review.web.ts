/** Does nothing: the browser version isn't in a store. */
export async function askForReview(): Promise<void> {}
