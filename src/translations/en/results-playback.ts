import { britishResultsPlayback } from '../en-GB/results-playback';
import { addTexts } from '../tables';
import { contributingFactors } from './results-playback/contributing-factors';

/** What members read about their test results. Each subject has its part here, or in the folder beside. */
export const resultsPlayback = {
  'results-playback': {
    title: 'Profile',
    'cta-complete': 'Complete',
    done: 'Done',
    header: {
      'go-to-chat-accessibility-label': 'Support chat',
      'go-to-settings-accessibilty-label': 'Settings',
    },
    modal: {
      title: 'Your results live in your profile',
      body: 'Come back to them whenever you like: tap the person at the top right.',
      button: 'Got it',
    },
    'profile-page': {
      'tracker-banner': 'Your results are on their way. See how far they are.',
      'my-results': 'My results',
      'number-read': '{{numberOfCompletedModules}} of {{numberOfModules}} explored',
      'diet-quality': 'Diet quality',
      'bs-control': 'Blood sugar control',
      'bf-control': 'Blood fat control',
      'microbiome-score': 'Gut microbiome score',
      'diet-assessment': 'Diet assessment',
      'coming-soon': 'Coming soon',
      'new-results': 'New results',
      error: 'We couldn’t load your results. Please try again later.',
    },
    'bs-playback': {
      'section-title': 'Your blood sugar control',
      intro: {
        title: 'How your body handles sugar',
        body: 'You ate our test meals and wore a sensor, and we watched what your blood sugar did. See what we found, what may be behind it, and what you can do.',
        button: 'See my result',
      },
      results: {
        bad: 'Your blood sugar control is bad',
        poor: 'Your blood sugar control is poor',
        good: 'Your blood sugar control is good',
        excellent: 'Your blood sugar control is excellent',
      },
    },
    'bf-playback': {
      'section-title': 'Your blood fat control',
      intro: {
        title: 'How your body handles fat',
        body: 'Your blood sample showed how well your body clears fat after a meal. See what we found, what may be behind it, and what you can do.',
        button: 'See my result',
      },
      results: {
        bad: 'Your blood fat control is bad',
        poor: 'Your blood fat control is poor',
        good: 'Your blood fat control is good',
        excellent: 'Your blood fat control is excellent',
      },
    },
    'gh-playback': {
      'section-title': 'Your gut health',
      results: {
        bad: 'Your gut health is bad',
        poor: 'Your gut health is poor',
        good: 'Your gut health is good',
        excellent: 'Your gut health is excellent',
      },
    },
    'contributing-factors': contributingFactors,
    impact: { large: 'Large impact', medium: 'Medium impact', small: 'Small impact' },
  },
} as const;

addTexts(resultsPlayback, britishResultsPlayback);

type Texts = typeof resultsPlayback;
declare module '../types' {
  interface EnglishTexts extends Texts {}
}
