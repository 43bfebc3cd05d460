import { addTexts } from '../tables';

const freemiumScores = {
  'freemium-scoring': {
    'meal-accessibilityLabel': 'Meal score of {{score}} - {{advice}}',
    'food-accessibilityLabel': 'Food score of {{score}} - {{advice}}',
  },
  'freemium-feedback-advice': {
    bad: 'Once in a while',
    poor: 'Enjoy in moderation',
    good: 'Enjoy regularly',
    excellent: 'Enjoy freely',
    none: 'Not yet scored',
  },
} as const;

addTexts(freemiumScores);

type Texts = typeof freemiumScores;
declare module '../types' {
  interface EnglishTexts extends Texts {}
}
