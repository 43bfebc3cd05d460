import { addTexts } from '../tables';

const streakRepair = {
  'streak-repair-modal': {
    title: 'Repair your streak by capturing your next meal',
    body: 'You get one free streak repair a week, just log a meal or snack to use it.',
    cta: 'Got it',
  },
} as const;

addTexts(streakRepair);

type Texts = typeof streakRepair;
declare module '../types' {
  interface EnglishTexts extends Texts {}
}
