import { britishRecipeBrowse } from '../en-GB/recipe-browse';
import { addTexts } from '../tables';

/** The catalogue of recipes, with its filters. */
export const recipeBrowse = {
  'recipe-browse': {
    'search-placeholder': 'Search dish or ingredient',
    'type-more-characters': 'Type at least 3 characters to see results',
    'error-fetching-recipes': 'Sorry, there was an error.',
    'empty-state': { title: 'Please try updating your search', body: "We couldn't find any recipes." },
    'rail-empty-state': {
      title: 'No recipes available',
      body: 'Something went wrong while fetching the recipes. You can tap the button below to retry.',
      'button-text': 'Retry',
    },
    'filters-button': 'Filters',
    'more-filters': 'More filters',
    'suggest-filter': {
      title: 'Looking for another filter?',
      body: 'Tell us what could be more helpful',
    },
    'filter-screen-title': 'Filters',
    'filter-screen-title-with-count': 'Filters ({{count}})',
    'clear-filter': 'Clear all',
    'confirm-filter': 'See results',
    'meal-category': {
      title: 'Meal type',
      BREAKFAST: 'Breakfast',
      LUNCH: 'Lunch',
      DINNER: 'Dinner',
      SNACKS: 'Snacks',
      DESSERTS: 'Desserts',
      SIDES_APPETIZERS: 'Sides & appetizers',
    },
    'nutrition-tag': { title: 'Nutrition', HIGH_FIBRE: 'High-fiber', HIGH_PROTEIN: 'High-protein' },
    'food-preference': {
      title: 'Diet',
      vegetarian: 'Vegetarian',
      vegan: 'Vegan',
      pescatarian: 'Pescatarian',
    },
    'total-recipe-time-maximum': { title: 'Total time', 'chip-title': 'Under {{duration}}' },
  },
} as const;

addTexts(recipeBrowse, britishRecipeBrowse);

type Texts = typeof recipeBrowse;
declare module '../types' {
  interface EnglishTexts extends Texts {}
}
