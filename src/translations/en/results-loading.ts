import { addTexts } from '../tables';

const resultsLoading = {
  'results-loading': {
    title: 'The wait is over',
    loading: 'Unlocking',
    'view-results': 'View my results',
    results: {
      'blood-fat-control': 'Blood fat control',
      'blood-sugar-control': 'Blood sugar control',
      'microbiome-score': 'Gut microbiome score',
      state: { available: 'Available', 'not-available': 'Not available yet' },
    },
  },
} as const;

addTexts(resultsLoading);

type Texts = typeof resultsLoading;
declare module '../types' {
  interface EnglishTexts extends Texts {}
}
