import type { resultsPlayback } from '../en/results-playback';
import type { BritishTexts } from '../types';

export const britishResultsPlayback: BritishTexts<typeof resultsPlayback> = {
  'results-playback': {
    'contributing-factors': {
      sleep: {
        missing: {
          'text-you-told-us':
            "We're missing your average sleep time. Don't worry, this doesn't affect your scores. But it will help us give you more personalised advice.",
        },
      },
      'activity-level': {
        missing: {
          'text-you-told-us':
            "We're missing your activity level. Don't worry, this doesn't affect your scores. But it will help us give you more personalised advice.",
        },
      },
      'gut-conditions': { 'celiac-disease': 'Coeliac disease', 'chronic-diarrhea': 'Chronic diarrhoea' },
    },
  },
};
