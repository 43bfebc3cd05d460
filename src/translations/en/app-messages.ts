export const appMessages = { 'app-messages': { 'meal-removed-to-journal': 'Meal has been removed' } };
