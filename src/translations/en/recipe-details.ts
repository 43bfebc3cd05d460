import { addTexts } from '../tables';

const recipeDetails = {
  'recipe-details': {
    'add-new': 'Add to diary',
    'add-to-existing': 'Add to {{mealType}}',
    'not-score-yet': 'Add a food to see your score',
    'text-serving-secondary-label': 'Not matched yet',
    'ingredient-delete-action': 'Remove',
    'ingredient-swap-action': 'Swap',
    'ingredient-details-action': 'Details',
  },
} as const;

addTexts(recipeDetails);

type Texts = typeof recipeDetails;
declare module '../types' {
  interface EnglishTexts extends Texts {}
}
