import { addTexts } from '../tables';

const mindfulEatingStreak = {
  'mindful-eating-streak-screen': {
    subtitle: 'day streak',
    'streak-repair': {
      title: 'Streak repaired',
      description: 'Today’s meal made up for yesterday.',
    },
    'streak-calendar': {
      '1': { title: 'Every streak starts with one good day.', cta: 'I’m in' },
      '2': { title: 'Two in a row. Now it’s a streak!', cta: 'Keep it going' },
      '3': { title: 'Three days. This is how habits begin.', cta: 'On to day four' },
      '4': { title: 'Four days of noticing what you eat.', cta: 'I’m on a roll' },
      '5': { title: 'Five days. Your gut says thank you.', cta: 'You’re welcome, gut' },
      '6': { title: 'Six days. One more makes a week!', cta: 'Tomorrow it is' },
      '7': { title: 'A whole week of mindful meals!', cta: 'What a week' },
      '8': { title: 'Week two is off to a good start.', cta: 'Keep it going' },
      '9': { title: 'Nine days, nine moments just for you.', cta: 'On to day ten' },
      '10': { title: 'Ten days. Welcome to double digits!', cta: 'High ten' },
      '11': { title: 'Eleven days. Two weeks is in sight.', cta: 'Nearly there' },
      '12': { title: 'Twelve days. That’s a full dozen!', cta: 'Two more to go' },
      '13': { title: 'Thirteen days. Unlucky? Not you!', cta: 'One more to go' },
      '14': { title: 'Two weeks! You can call this a habit.', cta: 'I did it' },
      '15-plus': { title: 'Another mindful day in the bag.', cta: 'Keep it going' },
    },
  },
} as const;

addTexts(mindfulEatingStreak);

type Texts = typeof mindfulEatingStreak;
declare module '../types' {
  interface EnglishTexts extends Texts {}
}
