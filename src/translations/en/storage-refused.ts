import { addTexts } from '../tables';

const storageRefused = {
  'storage-refused': {
    message: 'Storage is full or private mode is on. Closing the app may log you out and delete drafts.',
  },
} as const;

addTexts(storageRefused);

type Texts = typeof storageRefused;
declare module '../types' {
  interface EnglishTexts extends Texts {}
}
