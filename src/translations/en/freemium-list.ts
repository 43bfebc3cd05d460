import { addTexts } from '../tables';

const freemiumList = {
  'freemium-list': {
    expand: { label: 'Expand content', hint: 'Press to show additional content' },
    hide: { label: 'Hide content', hint: 'Press to hide additional content' },
  },
} as const;

addTexts(freemiumList);

type Texts = typeof freemiumList;
declare module '../types' {
  interface EnglishTexts extends Texts {}
}
