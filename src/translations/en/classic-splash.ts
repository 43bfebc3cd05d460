import { addTexts } from '../tables';

const classicSplash = {
  'classic-splash': { failure: 'We couldn’t load your profile' },
} as const;

addTexts(classicSplash);

type Texts = typeof classicSplash;
declare module '../types' {
  interface EnglishTexts extends Texts {}
}
