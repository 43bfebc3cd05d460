import { addTexts } from '../tables';

const appModal = { 'app-modal': { close: 'Close' } } as const;

addTexts(appModal);

type Texts = typeof appModal;
declare module '../types' {
  interface EnglishTexts extends Texts {}
}
