import { addTexts } from '../tables';

const recipeDetails = {
  'recipe-details': {
    'add-new': 'Add to diary',
    'add-to-existing': 'Add to {{mealType}}',
    share: 'Share recipe',
    'recipe-sharing-shared-message': 'I thought you might like this recipe:',
    'recipe-sharing-error': 'Unable to share the recipe. Please try again.',
    'meal-description-title': 'About this recipe',
    'info-section': { 'impact-title': 'Impact on you' },
    'ingredients-tab-title': 'Ingredients',
    'method-tab-title': 'Method',
    'method-step': 'Step {{step}}',
    'chefs-notes': 'Chef’s notes',
    'ingredients-servings-title': 'How many servings?',
    'ingredient-display-mode': { custom_display_text: 'Original', kiv_data: 'Matched foods' },
    'nutrition-info-section': { title: 'Nutrition per serving' },
    'total-calories': 'Per serving',
    'not-counted': 'Not counted (no matching food): {{lines}}',
    'not-counted_plural': 'Not counted (no matching foods): {{lines}}',
    instructions: 'Instructions',
    'view-instructions': 'View',
    'imported-recipe-disclaimer':
      'This recipe was imported from another source. <underline>See our recipe terms</underline>.',
    'not-score-yet': 'No foods yet',
    'add-ingredient': 'Add ingredient',
    'per-portion': 'Per serving',
    'text-serving-advisory-title': '{{count}} ingredient isn’t matched yet',
    'text-serving-advisory-title_plural': '{{count}} ingredients aren’t matched yet',
    'text-serving-advisory-body':
      'This ingredient isn’t counted in the score or calories. Tap it to choose a match, or swipe to remove it.',
    'text-serving-advisory-body_plural':
      'These ingredients aren’t counted in the score or calories. Tap one to choose a match, or swipe to remove it.',
    'text-serving-secondary-label': 'Not matched yet',
    'ingredient-delete-action': 'Remove',
    'ingredient-swap-action': 'Swap',
    'ingredient-details-action': 'Details',
  },
  'collapsible-text': { 'expand-label': 'Read more', 'collapse-label': 'Read less' },
} as const;

addTexts(recipeDetails);

type Texts = typeof recipeDetails;
declare module '../types' {
  interface EnglishTexts extends Texts {}
}
