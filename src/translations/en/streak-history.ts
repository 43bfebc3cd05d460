import { addTexts } from '../tables';

const streakHistory = {
  'streak-history': {
    calendar: {
      'accessibility-label-logged':
        'Weekly mindful meal streak calendar. You have logged mindful meals on {{ days }} this week.',
      'accessibility-label-not-logged':
        'Weekly mindful meal streak calendar. You have not logged any mindful meals this week',
    },
    hero: { title: 'Mindful eating', 'day-streak': 'day streak' },
    journey: {
      card: {
        'longest-streak-title': 'Longest streak',
        'mindful-days-title': 'Mindful days',
        value: '{{count}} day',
        value_plural: '{{count}} days',
        empty: 'none recorded',
      },
    },
    'mindful-meals': {
      'no-meals-logged': 'No meals logged',
      today: 'Today',
      yesterday: 'Yesterday',
      'previous-day': 'Previous day',
      'next-day': 'Next day',
    },
  },
  'streak-repair-countdown': {
    'repair-remaining': '{{count}} repair left',
    'repair-remaining_plural': '{{count}} repairs left',
    'hour-remaining': '<bold>{{count}} hour left</bold> to repair your streak',
    'hour-remaining_plural': '<bold>{{count}} hours left</bold> to repair your streak',
    'minute-remaining': '<bold>{{count}} minute left</bold> to repair your streak',
    'minute-remaining_plural': '<bold>{{count}} minutes left</bold> to repair your streak',
    cta: 'Snap a meal',
    'accessibility-label': 'Log a meal',
    'accessibility-hint': 'Opens the meal logging camera screen',
  },
} as const;

addTexts(streakHistory);

type Texts = typeof streakHistory;
declare module '../types' {
  interface EnglishTexts extends Texts {}
}
