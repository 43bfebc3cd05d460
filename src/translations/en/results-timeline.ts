import { addTexts } from '../tables';

const resultsTimeline = {
  'results-timeline': {
    link: 'When will my results be ready?',
    'link-incomplete': 'Something is missing for your results',
    title: 'Your results timeline',
    cta: 'Got it',
    error: 'We couldn’t find out how far your results are. Please try again later.',
    analysis: {
      'samples-received': 'Samples received',
      'received-blood-sample': 'Blood sample',
      'received-blood-sugar-data': 'Blood sugar data',
      'received-gut-sample': 'Gut sample',
      'metabolic-results': 'Blood sugar and blood fat results',
      'blood-sugar-results': 'Blood sugar control',
      'blood-fat-results': 'Blood fat control',
      'gut-microbiome-results': 'Gut microbiome results',
      'microbiome-results': 'Gut microbiome score',
    },
    missing: {
      blood:
        'Your blood test is missing. You can still do it: go back to your test day in the diary, eat your test meals, then take the test.',
      bloodSugar: 'Your blood sugar sensor is missing. If you wear it, tell us when you put it on.',
      gut: 'Your gut sample is missing. You can still take it, with the tube from your kit.',
      help: 'Not sure how, or whether it’s too late? Write to us in the support chat.',
    },
    'tell-missing': {
      bloodSugar: 'Tell when I put it on',
      gut: 'Take my gut sample',
    },
    'results-ready': {
      received: 'Received on {{date}}',
      expected: 'Expected from {{date}}',
      microbiome:
        'Your gut results take a little longer than the others, as the laboratory reads the genes of your bacteria.',
    },
  },
} as const;

addTexts(resultsTimeline);

type Texts = typeof resultsTimeline;
declare module '../types' {
  interface EnglishTexts extends Texts {}
}
