/** Browsers have no store in which the app could be reviewed. */
export async function askForReview(): Promise<void> {}
