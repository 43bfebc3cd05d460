import { addTexts } from '../tables';

const resultsTimeline = {
  'results-timeline': {
    link: 'When will my results be ready?',
    'link-incomplete': 'See what we still need for your results',
    title: 'Your results timeline',
    cta: 'Got it',
    error: 'We couldn’t load your results timeline. Please try again later.',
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
      'blood-test':
        'You haven’t logged your blood test. If you did it, go back to that day in your diary and log it.',
      blood:
        'Your blood samples aren’t on their way yet. Send them, then mark the task as complete in your diary.',
      bloodSugar:
        'You haven’t logged your blood sugar sensor. If you’ve been wearing one, contact us and tell us when you put it on.',
      gut: 'Your gut sample isn’t on its way yet. Send it once you’ve taken it, then mark the task as complete in your diary.',
      late: 'Can’t see the task on today’s list? Go to {{date}} in your diary to find it.',
      help: 'Need help? Contact us.',
    },
    'results-ready': {
      received: 'Received on {{date}}',
      expected: 'Expected {{date}} or later',
      microbiome:
        'Your gut results take a little longer than the others because the lab has to read your bacteria’s genes.',
    },
  },
} as const;

addTexts(resultsTimeline);

type Texts = typeof resultsTimeline;
declare module '../types' {
  interface EnglishTexts extends Texts {}
}
