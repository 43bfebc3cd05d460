import { britishResultsPlayback } from '../en-GB/results-playback';
import { addTexts } from '../tables';
import { contributingFactors } from './results-playback/contributing-factors';
import { microbiomeReport } from './results-playback/microbiome-report';
import { dietAssessment } from './results-playback/diet-assessment';
import { editAnswers } from './results-playback/edit-answers';
import { unlock } from './results-playback/unlock';

/** Texts about test results. The longer parts are in the folder `results-playback`. */
export const resultsPlayback = {
  content: { 'watch-now': 'Watch now' },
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
      body: 'To see your results again, tap the person icon at the top right.',
      button: 'Got it',
    },
    'profile-page': {
      'tracker-banner': 'Still waiting for results? Check their progress.',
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
        body: 'You ate our test meals, and we measured what they did to your blood sugar. See what we found, what may be behind it, and what you can do.',
        button: 'See my result',
      },
      results: {
        title: 'Your result',
        'video-cta': 'Continue',
        'video-cta-accessibility-hint': 'Closes the video and opens your result',
        bad: 'Bad: lots of room to improve',
        poor: 'Poor: room to improve',
        good: 'Good: well on your way',
        excellent: 'Excellent: keep it up',
      },
      'making-sense': {
        title: 'Let’s <bold>make sense</bold> of your result',
        'body-1':
          'Your blood sugar control is about more than what you eat. Tap the arrow to see what else can play a part.',
        'body-2':
          'Not every factor applies to everyone. The next pages list those that may affect you. Tap one to read more.',
      },
      'factors-outside-control': { title: 'Factors outside your control' },
      'factors-with-some-control': {
        title: 'Factors you have <bold>some control</bold> over',
        body: 'You may not fully control these factors, but how you live can still make a difference.',
      },
      'factors-inside-control': { title: 'Factors within your control' },
    },
    'bf-playback': {
      'section-title': 'Your blood fat control',
      intro: {
        title: 'How your body handles fat',
        body: 'Your blood sample showed how well your body clears fat after a meal. See what we found, what may be behind it, and what you can do.',
        button: 'See my result',
      },
      results: {
        title: 'Your result',
        bad: 'Bad: lots of room to improve',
        poor: 'Poor: room to improve',
        good: 'Good: well on your way',
        excellent: 'Excellent: keep it up',
      },
      'making-sense': {
        title: 'Let’s <bold>make sense</bold> of your result',
        'body-1':
          'Your blood fat control is about more than what you eat. Tap the arrow to see what else can play a part.',
        'body-2':
          'Not every factor applies to everyone. The next pages list those that may affect you. Tap one to read more.',
      },
      'factors-outside-control': { title: 'Factors outside your control' },
      'factors-with-some-control': {
        title: 'Factors you have <bold>some control</bold> over',
        body: 'You may not fully control these factors, but how you live can still make a difference.',
      },
      'factors-inside-control': { title: 'Factors within your control' },
    },
    'gh-playback': {
      'section-title': 'Your gut health',
      results: {
        bad: 'Bad: lots of room to improve',
        poor: 'Poor: room to improve',
        good: 'Good: well on your way',
        excellent: 'Excellent: keep it up',
      },
      'making-sense': {
        title: 'Let’s <bold>make sense</bold> of your gut health',
        'body-1': 'Your gut microbiome is as individual as you are. Tap the arrow to see what can shape it.',
        'body-2':
          'Not every factor applies to everyone. The next pages list those that may affect you. Tap one to read more.',
      },
      'factors-with-some-control': {
        body: 'You may not be able (or want) to change these factors, but it helps to know how they affect your gut.',
      },
      'bacteria-insights': 'Bacteria insights',
      'static-factors-card': {
        'card-title': 'What shapes your gut health',
        'card-body': 'See which factors play a part, and which ones you can change.',
      },
      'bacteria-intro': {
        'section-title': 'Your gut bacteria',
        title: 'Meet the 100 bacteria that say the most about your gut',
        body: 'We look for 50 “good” bacteria, linked to better health, and 50 “bad” ones, linked to poorer health. Nearly everyone has some of both. What you eat can help the “good” ones thrive.',
        button: 'See my bacteria',
      },
    },
    ...unlock,
    ...editAnswers,
    'da-playback': dietAssessment,
    'contributing-factors': contributingFactors,
    'microbiome-report': microbiomeReport,
    impact: { large: 'Large impact', medium: 'Medium impact', small: 'Small impact' },
  },
} as const;

addTexts(resultsPlayback, britishResultsPlayback);

type Texts = typeof resultsPlayback;
declare module '../types' {
  interface EnglishTexts extends Texts {}
}
