import { addTexts } from '../tables';

const companion = { companion: { 'day-score': { 'score-label': 'Day score' } } } as const;

addTexts(companion);

type Texts = typeof companion;
declare module '../types' {
  interface EnglishTexts extends Texts {}
}
