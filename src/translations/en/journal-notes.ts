import { britishJournalNotes } from '../en-GB/journal-notes';
import { addTexts } from '../tables';

/** Texts of the diary about the meals of a day. */
export const journalNotes = {
  'journal-kiv-plenta': {
    title: 'You boosted your biome',
    body: 'Plenta+ added 5g of biome friendly fiber to your day.',
  },
  'journal-kiv-fat-insights': {
    cta: 'Learn more',
    'score-above-70': {
      'warning-title': 'Keep an eye on your fat intake',
      'warning-description':
        'Great job on your day score today! Try spacing out or reducing high fat meals to keep your day score even higher.',
    },
    'score-below-70': {
      'warning-title': 'Too much or low-quality fat',
      'warning-description':
        'Try spacing out or reducing high-fat meals, or switch to higher-quality fats instead.',
    },
  },
  'add-to-favourites-hint': {
    title: 'Having a meal often?',
    body: 'Swipe any meal to add it to your recipes and save time logging it next time.',
    cta: 'Got it',
    'accessibility-hint': 'Dismisses the hint.',
  },
} as const;

addTexts(journalNotes, britishJournalNotes);

type Texts = typeof journalNotes;
declare module '../types' {
  interface EnglishTexts extends Texts {}
}
