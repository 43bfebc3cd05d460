import { addTexts } from '../tables';

/** Texts of the Foods tab, and of the search and the lists that open from it. */
const foods = {
  foods: {
    title: 'Food',
    'search-bar': 'Search recipes and foods',
    search: 'Search',
    scan: 'Scan a barcode',
    profile: 'Profile',
    'browse-dishes': 'Browse meals',
    'browse-foods': 'Browse foods',
    'category-card': {
      'locked-card-toast-message':
        'Unlock your gut boosters and suppressors once your microbiome results are available.',
    },
    'planning-announcement': {
      title: 'Plan your week',
      body: 'Choose your meals in advance and get a shopping list to match.',
      cta: 'Go to my plan',
    },
    'next-plan': {
      title: 'Next week’s meals',
      'body-singular': '{{number}} recipe planned',
      'body-plural': '{{number}} recipes planned',
    },
    'search-recents': 'Recent searches',
    'search-empty-state': { title: 'Start your search', body: 'Discover recipes and foods' },
    'search-no-results': {
      title: 'There are no relevant results',
      body: 'Please try updating your search or filters.',
      'button-text': 'Clear filters',
    },
    'filtered-combined-search': {
      'search-cancel-button': {
        text: 'Cancel',
        accessibilityLabel: 'Cancel search',
        accessibilityHint: 'Cancel search',
      },
      categories: { all: 'All', recipe: 'Recipe', food: 'Food' },
      'score-label-edible': { food: 'Food', recipe: 'Recipe' },
    },
  },
  'browse-foods': {
    'filters-button-title': 'Filters',
    'filters-button-title-with-count': 'Filters ({{filterCount}})',
    'food-preference-filter-title': 'Food preferences',
    'category-filter-title': 'Meal category',
    'reset-button': 'Clear all',
    'no-results-found': 'No results found',
    'food-preference': { vegan: 'Vegan', vegetarian: 'Vegetarian', pescatarian: 'Pescatarian' },
  },
} as const;

addTexts(foods);

type Texts = typeof foods;
declare module '../types' {
  interface EnglishTexts extends Texts {}
}
