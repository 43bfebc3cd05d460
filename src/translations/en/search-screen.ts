import { addTexts } from '../tables';

const searchScreen = {
  'search-screen': {
    title: 'Search',
    'no-score': 'No score',
    'placeholder-all': 'Search foods and recipes',
    'placeholder-foods': 'Search foods',
    'placeholder-my-foods': 'Search my foods',
    'placeholder-my-recipes': 'Search my recipes',
    'placeholder-recent-meals': 'Search recent meals',
    'placeholder-recent-foods': 'Search recent foods',
    'scan-barcode': 'Scan a barcode',
    'logging-method': { photoLogging: 'Take a photo', textSearch: 'Search' },
    'tab-title-all': 'All',
    'favourite-foods': 'My foods',
    'favourite-meals': 'My recipes',
    'search-results-title': 'Search results',
    'previously-logged-title': 'Eaten recently',
    'not-searching': 'Type at least 3 letters to search',
    'no-results': 'No results. Try a different word.',
    'custom-recipe-label': 'My recipe',
    'recipe-template-label': 'Recipe idea',
    'recipe-label': 'Recipe',
    'describe-prompt': { title: 'Describe your meal, and we’ll do the rest' },
    'import-ctas': { image: 'Scan a recipe', url: 'Recipe from the web', description: 'Describe your meal' },
    'favourites-ctas': { recipes: 'My recipes', foods: 'My foods' },
    'my-recipes': { 'create-recipe': 'Create', 'import-recipe': 'Import' },
    'landing-recent-meals-title': 'Recent meals',
    'landing-recent-meals-view-more': 'View more',
    'landing-recent-foods-title': 'Recent foods',
    'meal-type-selector-title': 'Which meals would you like to see?',
    'meal-type-selector-cancel': 'Cancel',
    'meal-type-filter-option': {
      breakfast: 'breakfast',
      lunch: 'lunch',
      dinner: 'dinner',
      snack: 'snack',
      all: 'all',
    },
    'recent-meal-item-time-ago': '{{time}} ago',
    'recent-meal-item-time-in-future': 'In {{time}}',
    'recents-list': {
      'empty-state': {
        title: 'Nothing here yet',
        description: 'Foods you log will appear here, so you can add them again with one tap.',
      },
    },
    'photo-logging': {
      'instruction-text': 'Take a photo of your meal',
      'meal-recognition-error': 'We couldn’t read your photo. Please try again.',
    },
  },
  'food-search-indicator': {
    searching: 'Searching for <bold>{{searchTerm}}</bold>',
    'searching-more': 'Finding more for <bold>{{searchTerm}}</bold>',
  },
} as const;

addTexts(searchScreen);

type Texts = typeof searchScreen;
declare module '../types' {
  interface EnglishTexts extends Texts {}
}
