import { addTexts } from '../tables';

const microbiomeRetest = {
  'microbiome-retest': {
    survey: { 'post-test': 'How satisfied are you with your gut health retest experience so far?' },
    'sticky-module': { title: 'Scan your retest kit', subtitle: 'Discover changes to your gut health' },
    results: {
      diary: { 'day-header': 'Gut health retest' },
      'ready-sticky-module': { title: 'View your gut health results', subtitle: 'Discover your new score' },
      'skip-video-modal': {
        'body-plural':
          'These videos will help you understand your results. \n Are you sure you want to skip them?',
        'body-single':
          'This video will help you understand your results. \n Are you sure you want to skip it?',
        cta: 'Skip',
        'accessibility-label': 'Skip video',
      },
    },
  },
} as const;

addTexts(microbiomeRetest);

type Texts = typeof microbiomeRetest;
declare module '../types' {
  interface EnglishTexts extends Texts {}
}
