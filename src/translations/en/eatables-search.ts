import { addTexts } from '../tables';

const eatablesSearch = {
  'eatables-search': { errors: { generic: 'The search didn’t work. Please try again' } },
} as const;

addTexts(eatablesSearch);

type Texts = typeof eatablesSearch;
declare module '../types' {
  interface EnglishTexts extends Texts {}
}
