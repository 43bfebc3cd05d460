import { addTexts } from '../tables';

/** The search for foods and recipes outside meal logging, and the ways into it. */
const foods = {
  foods: {
    'search-bar': 'Search recipes and foods',
    'search-bar-cancel': 'Cancel',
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
} as const;

addTexts(foods);

type Texts = typeof foods;
declare module '../types' {
  interface EnglishTexts extends Texts {}
}
