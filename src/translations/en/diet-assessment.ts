import { britishDietAssessment } from '../en-GB/diet-assessment';
import { addTexts } from '../tables';

export const dietAssessment = {
  'diet-assessment': {
    breakfasts: { title: 'Your breakfasts' },
    lunches: { title: 'Your lunches' },
    dinners: { title: 'Your dinners' },
    snacks: { title: 'Your snacks' },
    'empty-state-breakfast': 'You did not log any breakfasts during testing',
    'empty-state-lunch': 'You did not log any lunches during testing',
    'empty-state-dinner': 'You did not log any dinners during testing',
    'empty-state-snack': 'You did not log any snacks during testing',
    'one-meal-description': '1 meal',
    'meals-description': '{{count}} meals',
    'average-score': 'Av Score',
    loading: 'Loading...',
    error: 'We couldn’t load your meals. Please try again later.',
    'view-more': 'View more',
    'view-less': 'View less',
    'diet-assessment-add-to-favourites-hint': {
      title: 'See something you like?',
      body: 'Swipe your high-scoring meals or foods to add them to your favorites and save time logging them next time.',
      cta: 'Got it',
    },
  },
} as const;

addTexts(dietAssessment, britishDietAssessment);

type Texts = typeof dietAssessment;
declare module '../types' {
  interface EnglishTexts extends Texts {}
}
