import { addTexts } from '../tables';

/** Texts of the screen where a member puts a meal together. */
const addMeal = {
  'meal-type': { breakfast: 'breakfast', lunch: 'lunch', dinner: 'dinner', snack: 'snack', unknown: 'meal' },
  'add-meal-screen': {
    'save-error-message': 'Your meal wasn’t saved. Please try again',
    'update-error-message': 'Your changes weren’t saved. Please try again',
    'not-edited-message': 'There’s nothing to save yet',
    'name-too-long': 'Please choose a shorter name',
    save: { text: 'Save {{type}}', a11yHint: 'Adds this {{type}} to your diary' },
    update: { text: 'Update {{type}}', a11yHint: 'Saves your changes to this {{type}}' },
    cancel: { text: 'Cancel', a11yHint: 'Leaves without saving this {{type}}' },
    'total-calories': 'Total calories:',
    'add-another-dish-or-food': 'Add another food',
    'remove-ingredient-from-recipe': 'Removed',
    'meal-name': 'Meal name',
    'meal-timing-now': 'Now',
    'meal-title': { breakfast: 'Breakfast', lunch: 'Lunch', dinner: 'Dinner', snack: 'Snack' },
    'search-meal-title': {
      breakfast: 'Add to breakfast',
      lunch: 'Add to lunch',
      dinner: 'Add to dinner',
      snack: 'Add to snack',
    },
    'meal-type-plural': {
      breakfast: 'breakfasts',
      lunch: 'lunches',
      dinner: 'dinners',
      snack: 'snacks',
      all: 'meals',
    },
    'meal-sharing-shared-message': 'Here’s my {{mealType}} from {{weekday}}',
    'meal-sharing-error': 'Your meal couldn’t be shared. Please try again',
    share: 'Share meal',
    'expand-recipe': 'Show the ingredients in {{name}}',
    feedback: {
      question: 'How did logging this meal go?',
      cta: 'Tell us more',
      'response-0': 'Terrible',
      'response-1': 'Bad',
      'response-2': 'Okay',
      'response-3': 'Good',
      'response-4': 'Great',
    },
  },
} as const;

addTexts(addMeal);

type Texts = typeof addMeal;
declare module '../types' {
  interface EnglishTexts extends Texts {}
}
