import { addTexts } from '../tables';

const weeklyPlan = {
  'weekly-plan': {
    'recipe-details': {
      feedback: {
        title: 'How was this recipe?',
        'very-bad': 'Awful',
        bad: 'Bad',
        ok: 'Okay',
        great: 'Great',
        amazing: 'Amazing',
      },
    },
  },
} as const;

addTexts(weeklyPlan);

type Texts = typeof weeklyPlan;
declare module '../types' {
  interface EnglishTexts extends Texts {}
}
