import type { resultsPlayback } from '../en/results-playback';
import type { BritishTexts } from '../types';

export const britishResultsPlayback: BritishTexts<typeof resultsPlayback> = {
  'results-playback': {
    'metabolic-onboarding': {
      'title-1': 'You’ve unlocked personalised scores, diet insights, and more!',
    },
    celebration: {
      'science-backed-programs': 'Science-backed programmes',
      'personalised-food-scores': 'Personalised food scores',
      'personalised-gut-boosters': 'Personalised Gut Boosters',
      'personalised-gut-suppressors': 'Personalised Gut Suppressors',
    },
    'da-playback': {
      'page-seven': {
        body: 'Tap on each meal to understand its score. Save your top-scoring meals to your favourites for easy access.',
      },
      'page-five': {
        'title-low': 'Your programme starts where you are',
        'title-high': 'Your programme builds on what you do well',
      },
    },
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
            'We’re missing your activity level. Don’t worry, this doesn’t affect your scores. But it will help us give you more personalised advice.',
        },
      },
      'familial-hypercholesterolemia-or-hyperlipidemia': {
        title: 'FH or hyperlipidaemia',
        'info-title': 'Familial hypercholesterolaemia (FH) or hyperlipidaemia',
        'blood-fat': {
          'text-you-told-us':
            'You have been diagnosed with <bold>familial hypercholesterolaemia (FH) or hyperlipidaemia.</bold>',
          'text-science-says':
            'FH is inherited and causes high cholesterol from birth. Hyperlipidaemia means there’s too much fat in the blood.',
        },
      },
      'gut-conditions': { 'celiac-disease': 'Coeliac disease', 'chronic-diarrhea': 'Chronic diarrhoea' },
    },
  },
};
