import { addTexts } from '../tables';

const planProgress = {
  'plan-progress': {
    'past-lessons': {
      title: 'My lessons',
      header: { all: 'All', complete: 'Read', incomplete: 'Unread' },
      'action-sheet': {
        all: 'All lessons',
        complete: 'Read lessons',
        incomplete: 'Unread lessons',
        cancel: 'Cancel',
      },
      filter: 'Filter',
      'all-filter': 'All lessons',
      'coming-soon': 'Great progress. Unlock these lessons on {{date}}.',
      'unlock-on-results': 'Great progress. Unlock these lessons when your results are ready.',
      'unlock-after-results': 'Great progress. Start unlocking these lessons after your results are ready.',
      'all-complete': 'All lessons read! 🥳',
      'all-complete-for': 'All lessons read for {{block}}! 🥳',
      'none-complete': 'No lessons read yet! 📚',
      'none-complete-for': 'No lessons read yet for {{block}}! 📚',
      'completed-on': 'Completed on',
    },
    'content-block-titles': {
      pre_test: 'Diet Myths',
      test_day: 'KIV TEST',
      '101': 'KIV 101',
      '102': 'KIV 102',
      '103': 'KIV 103',
      '201': 'KIV 201',
      '202': 'KIV 202',
      '203': 'KIV 203',
      '301': 'KIV 301',
      '302': 'KIV 302',
      '401': 'KIV 401',
      '402': 'KIV 402',
      thrive: 'THRIVE',
    },
  },
} as const;

addTexts(planProgress);

type Texts = typeof planProgress;
declare module '../types' {
  interface EnglishTexts extends Texts {}
}
