/** Arguments for loading the saved recipes. Screens that use the same ones share a cached response. */
export const newestSavedRecipes = { page: 1, pageSize: 20, withScores: true, orderByRecent: true };
