import { addTexts } from '../tables';

const storageRefused = {
  'storage-refused': {
    message: 'Your phone is full or in private mode: closing the app may log you out and lose drafts.',
  },
} as const;

addTexts(storageRefused);

type Texts = typeof storageRefused;
declare module '../types' {
  interface EnglishTexts extends Texts {}
}
