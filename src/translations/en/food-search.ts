import { britishFoodSearch } from '../en-GB/food-search';
import { addTexts } from '../tables';

/** Texts of the searches for foods and recipes, of the recent foods and meals, and of the favourites. */
export const foodSearch = {
  'food-search-screen': { title: 'Search foods' },
  'start-meal-search-screen': { title: 'Add your meal' },
  'recent-meals-screen': {
    title: 'Recent {{mealType}}',
    'empty-title': 'No {{mealTypePlural}} yet',
    'empty-title-search-active': 'No matching {{mealTypePlural}}',
    'empty-body': '{{mealTypePlural}} you log will appear here, so you can log them again with one tap.',
    'meal-type-filter': {
      'accessibility-label': 'Filter by meal',
      'accessibility-hint': 'Changes which meals are shown',
    },
  },
  'recent-foods-screen': {
    title: 'Recent foods',
    'empty-title': 'No recent foods yet',
    'empty-title-search-active': 'No matching foods',
    'empty-body': 'Foods you log will appear here, so you can add them again with one tap.',
  },
  favourites: {
    'title-foods': 'My foods',
    'title-meals': 'My recipes',
    'card-label-foods': 'my favorite foods',
    'card-label-meals': 'my favorite recipes',
    'card-hint-foods': 'Opens my favorite foods screen',
    'card-hint-meals': 'Opens my favorite recipes screen',
    'go-to-favourites': 'View all',
    'favourited-food-message': 'Added to my foods',
    'unfavourited-food-message': 'Removed from my foods',
    'failed-food-favourite': 'Failed to add to my foods',
    'failed-food-unfavourite': 'Failed to remove from my foods',
    'favourited-meal-message': 'Added to my recipes',
    'unfavourited-meal-message': 'Removed from my recipes',
    'failed-meal-unfavourite': 'Failed to remove from my recipes',
    'empty-title-foods': 'No foods yet',
    'empty-subtitle-foods':
      'Having a food or drink often? Tap the heart icon on it to add it to your foods and save time journaling.',
    'empty-title-meals': 'No recipes yet',
    'empty-subtitle-meals':
      'Having a dish or meal often? Tap the heart icon on each meal to add it to your recipes and save time journaling.',
    'create-recipe-cta': 'Create recipe',
    'import-recipe-cta': 'Import recipe',
    'add-label': 'Add to favorites',
    'remove-label': 'Remove from favorites',
  },
} as const;

addTexts(foodSearch, britishFoodSearch);

type Texts = typeof foodSearch;
declare module '../types' {
  interface EnglishTexts extends Texts {}
}
