export const addMeal = {
  'add-meal-screen': { 'save-error-message': 'Your meal wasn’t saved. Please try again' },
};
