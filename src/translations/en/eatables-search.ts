import { britishEatablesSearch } from '../en-GB/eatables-search';
import { addTexts } from '../tables';

export const eatablesSearch = {
  'eatables-search': {
    errors: { generic: 'The search didn’t work. Please try again', 'try-again': 'Try again' },
    found: '{{count}} result',
    found_plural: '{{count}} results',
    filters: { 'filters-button': 'Filters', 'more-filters': 'More filters' },
    'filter-screen-title': 'Filters',
    'filter-screen-title-with-count': 'Filters ({{count}})',
    'clear-filter': 'Clear all',
    'confirm-filter': 'See results',
    'diet-filter': {
      title: 'Diet',
      VEGETARIAN: 'Vegetarian',
      VEGAN: 'Vegan',
      PESCATARIAN: 'Pescatarian',
    },
    'nutrition-filter': {
      title: 'Nutrition',
      HIGH_PROTEIN: 'High-protein',
      HIGH_FIBRE: 'High-fiber',
      GUT_BOOSTERS: 'Gut boosters',
      FERMENTED: 'Fermented',
      PLANT_POWERED: 'Plant-powered',
    },
    'meal-type-filter': {
      title: 'Meal type',
      BREAKFAST: 'Breakfast',
      LUNCH: 'Lunch',
      DINNER: 'Dinner',
      SNACKS: 'Snacks',
      DESSERTS: 'Desserts',
      SIDES_APPETIZERS: 'Sides & appetizers',
    },
    'total-time-filter': {
      title: 'Total time',
      LESS_THAN_15: 'Under 15 min',
      LESS_THAN_30: 'Under 30 min',
      LESS_THAN_45: 'Under 45 min',
      LESS_THAN_60: 'Under 1 hour',
    },
    'food-list-filter': {
      title: 'Food lists',
      KIV_ESSENTIALS: 'KIV essentials',
      KIV_MEAL_BOOSTERS: 'KIV meal boosters',
    },
  },
} as const;

addTexts(eatablesSearch, britishEatablesSearch);

type Texts = typeof eatablesSearch;
declare module '../types' {
  interface EnglishTexts extends Texts {}
}
