import { addTexts } from '../tables';

const mealConfirmation = {
  'meal-confirmation-screen': {
    ingredients: 'Ingredients',
    'add-ingredient': 'Add ingredient',
    'ingredient-added': 'Ingredient added',
    'no-ingredients': 'Add an ingredient first, then log your meal',
    swap: 'Swap',
    'swap-ingredient': 'Swap {{name}}',
    'remove-ingredient': 'Remove {{name}}',
    calories: '<bold>{{calories}}</bold> kCal',
    cta: 'Log meal',
    logged: 'Meal logged',
    'cta-onboarding': 'Continue',
    retry: 'Try again',
    score: { 'meal-title': 'Meal score', 'food-title': 'Food score' },
    'meal-upf-classification': {
      header: 'Processing: ',
      'beta-label': 'Beta',
      'no-risk': 'No risk',
      'low-risk': 'Low risk',
      'moderate-risk': 'Medium risk',
      'high-risk': 'High risk',
      'not-available': 'Not available',
    },
    'ingredient-upf-classification': {
      'no-risk': 'No processing risk',
      'low-risk': 'Low processing risk',
      'moderate-risk': 'Medium processing risk',
      'high-risk': 'High processing risk',
    },
    'quick-swaps': {
      title: 'Quick swaps',
      'accessibility-label': 'Quick swaps for {{name}}',
      'more-swaps-label': 'More swaps',
      'toast-message': 'Ingredient swapped',
      'undo-label': 'Undo',
    },
  },
  'freemium-title': {
    'meal-accessibilityHint': 'Tap to edit meal title',
    'meal-accessibilityLabel': 'Meal name {{name}}',
    'food-accessibilityLabel': 'Food name {{name}}',
    'meal-input-accessibilityHint': 'Type to edit meal title',
  },
  'food-quantity-modal': {
    'quantity-title': 'Enter quantity',
    buttons: { swap: 'Swap', delete: 'Delete', confirm: 'Save quantity' },
  },
  'key-takeaway': {
    title: 'KEY TAKEAWAY',
    'read-more': 'Read more',
    'read-less': 'Read less',
    'accessibility-label': 'Rate key takeaway as {{rating}}',
  },
  'meal-confirmation-search-screen': {
    'top-nav': { swap: 'Swap ingredient', 'add-ingredient': 'Add ingredient' },
    'search-bar-placeholder': 'Search for a food',
    'empty-state-body': 'If you can’t find a food, try a simple name, like “rice”',
    'swap-food-reminder': 'Swapping {{foodNameToSwap}}',
  },
} as const;

addTexts(mealConfirmation);

type Texts = typeof mealConfirmation;
declare module '../types' {
  interface EnglishTexts extends Texts {}
}
