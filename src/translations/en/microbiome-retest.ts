import { britishMicrobiomeRetest } from '../en-GB/microbiome-retest';
import { addTexts } from '../tables';

export const microbiomeRetest = {
  'microbiome-retest': {
    survey: { 'post-test': 'How satisfied are you with your gut health retest experience so far?' },
    'sticky-module': {
      title: 'Scan your retest kit',
      subtitle: 'Discover changes to your gut health',
      'subtitle-only-research-blood': 'Help our research with a blood sample',
    },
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
    'scan-box': {
      'mini-title': 'Your retest kit',
      'main-title': 'Scan the barcode on the side of your box',
      back: 'Back',
      'incorrect-barcode': 'Incorrect barcode, please try again.',
    },
    'setup-task': {
      'are-you-ready': {
        'mini-title': "Let's pick your start date",
        title: 'Are you ready to start your gut health retest?',
        'title-only-research-blood': 'Are you ready to start your blood retest?',
        body: 'The retest takes four days. Pick days when you’ll eat as usual.',
        cancel: 'Not right now',
        cta: 'Pick my test date',
      },
      'check-in': {
        'mini-title': '3 days',
        title: 'Complete your health & diet check-in',
        body: 'On the first day, you’ll complete two short questionnaires about your health and diet.\n\nLog everything you eat and drink for three days.',
      },
      'test-day': {
        'mini-title': '1 day',
        title: 'Collect & post your poop sample',
        body: 'On the fourth day, you’ll collect a poop sample and send it to our lab.\n\nIf you can’t go that day, collect it the next day.',
      },
      'test-day-with-research-blood': {
        body: 'On the fourth day, you’ll collect a poop sample and send it to our lab.\n\nIf you can’t go that day, collect it the next day.\n\nYou’ll also collect a few drops of blood before breakfast for the Nightingale research blood test.',
      },
      'test-day-only-research-blood': {
        title: 'Collect & post your blood sample',
        body: 'Before breakfast on the fourth day, you’ll collect a few drops of blood for the Nightingale research blood test and send them to our lab.',
      },
      'pick-date': {
        'mini-title': 'When would you like to start?',
        title: 'Look at your calendar',
        body: 'Find four days in a row when you’ll be at home. <bold>You can start up to six months from now.</bold>',
        cta: 'Choose start date',
      },
      'you-start': 'Your retest starts on {{date}}',
      'you-started': 'Your retest started on {{date}}',
      'holding-no-date-found': ': No start date found',
      'holding-edit-body':
        'Your retest lasts four days. Send your samples on the last day. You’ll get your results about five weeks later.',
      'holding-edit-body-only-research-blood':
        'Your retest lasts four days. Send your sample on the last day. It’s for our research, so you won’t get results from it.',
      'edit-task-option': 'Update start date',
      'start-on': 'Start on {{date}}',
      calendar: {
        'check-in': 'CHECK-IN',
        'test-day': 'TEST',
        'select-date': 'You can start up to 6 months in the future.',
        'out-of-range': 'Please select a date within the next 6 months.',
      },
      tips: {
        title: 'Tips & advice',
        'check-in': {
          title: 'Health & diet check-in',
          label: 'CHECK-IN',
          'tip-1': 'Complete your health assessment',
          'tip-2': 'Complete your diet assessment',
          'tip-3': 'Eat foods that you would normally eat',
          'tip-4': 'Log your meals in the KIV app',
        },
        'test-day': {
          title: 'Collect & return sample',
          label: 'TEST',
          'tip-1': 'Have space & privacy to do your tests',
          'tip-2': 'Read through test instructions',
          'tip-3': 'Collect your sample in your own time',
          'tip-4': 'Postpone for 3 months after antibiotics',
          'tip-5': 'Remember, we’re always here to help',
        },
      },
    },
    'log-your-meals': {
      'mini-title': 'Log your meals for science',
      title: 'Log everything you eat & drink in the KIV app',
      body: 'What you eat shapes your gut. Log every meal, snack and drink for three days.\n\nEat as you usually do: there’s no right or wrong.',
      cta: 'Create meal',
    },
    'describe-current-diet': {
      'mini-title': 'Your diet assessment',
      title: 'We want to understand your regular diet',
      body: 'Tell us what you’ve eaten over the past few months.',
      cta: 'Get started',
    },
    'health-assessment': {
      'mini-title': 'How has your health changed?',
      title: 'We need some information about your health',
      body: 'Your gut and your general health are linked. The questions take about ten minutes.',
      cta: 'Complete assessment',
      'edit-option-redo': 'Redo this survey',
    },
  },
} as const;

addTexts(microbiomeRetest, britishMicrobiomeRetest);

type Texts = typeof microbiomeRetest;
declare module '../types' {
  interface EnglishTexts extends Texts {}
}
