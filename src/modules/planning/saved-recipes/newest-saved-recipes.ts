/** What is asked for, so that the screens that look at them share one answer. */
export const newestSavedRecipes = { page: 1, pageSize: 20, withScores: true, orderByRecent: true };
