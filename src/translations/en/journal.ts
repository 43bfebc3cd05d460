import { addTexts } from '../tables';

const journal = {
  journal: {
    today: 'Today',
    yesterday: 'Yesterday',
    tomorrow: 'Tomorrow',
    'menu-option-title': 'Your {{type}}',
    'menu-option-edit-timing': 'Edit meal timing',
    'menu-option-delete-meal': 'Delete meal',
    'menu-option-cancel': 'Cancel',
    'delete-alert-title': 'Delete meal?',
    'delete-alert-message': 'Are you sure you want to delete this meal?',
    'delete-alert-delete-action': 'Delete',
    'day-with-score': '{{day}}, day score {{score}}',
    'week-strip': 'Days of the week',
    'top-bar': { support: 'Support chat', profile: 'Profile' },
    'your-journal': 'Diary',
    'your-journal-set-up': 'Diary · Set-up',
    'your-journal-test-day': 'Diary · KIV TEST',
    'total-calories': 'Total Calories  <bold>{{calories}} kCal</bold>',
    'empty-header-title-end-plan': 'Get your KIV Score',
    'empty-header-title-days-plan-start': '{{count}} day until your plan',
    'empty-header-title-days-plan-start_plural': '{{count}} days until your plan',
    'menu-option-share': 'Share',
    'add-meal-fab': { 'accessibility-label': 'Add meal' },
    'add-meal-onboarding-tooltip': {
      title: 'Log your meals today',
      title_plural: 'Log your meals for the next {{count}} days',
      body: "When your results are ready, we'll give you feedback on your normal diet and advice for things to improve.",
    },
    'task-processing-problem': {
      title: 'Oops. This task is not available right now.',
      body: 'Try closing and opening the app again and update to the latest version. Our engineers have been notified',
    },
  },
} as const;

addTexts(journal);

type Texts = typeof journal;
declare module '../types' {
  interface EnglishTexts extends Texts {}
}
