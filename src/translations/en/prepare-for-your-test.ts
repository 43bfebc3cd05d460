import { addTexts } from '../tables';

const prepareForYourTest = {
  'prepare-for-your-test': {
    'holding-page-title': 'Prepare for your test',
    'mini-title-1': 'Before you start your day {{day}} tests, please note',
    'title-1': 'Eat the whole muffins and do your blood test on time',
    'body-1':
      'It’s very important to do your day {{day}} tasks in the correct order and timing. You can see the times for each task in the app timeline. Don’t worry, we’ll send you helpful reminders to keep you on track.',
    'title-2': 'Otherwise, we might not be able to give you accurate results',
    'body-2':
      'Our analysis compares you with thousands of individuals from our studies who carried out blood tests and ate the meals at the times specified in the app. So doing these tests accurately is important.',
    'cta-read-instruction': 'Read day {{day}} instructions',
    'cta-complete': 'I understand',
  },
  'hydrate-before-test-day-task': {
    miniTitle: 'Prepare for your test day',
    title: 'Stay hydrated today and tomorrow & allocate time to do your testing tasks',
    body: 'We recommend drinking at least 2-3 glasses today and tomorrow to be properly hydrated.\n\nSet aside some time to post your samples back to us (if the post is running on your test day).',
    cta: 'Mark task as complete',
  },
} as const;

addTexts(prepareForYourTest);

type Texts = typeof prepareForYourTest;
declare module '../types' {
  interface EnglishTexts extends Texts {}
}
