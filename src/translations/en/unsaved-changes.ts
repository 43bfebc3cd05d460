import { addTexts } from '../tables';

const unsavedChanges = {
  'unsaved-changed-alert': {
    'discard-alert-title': 'Leave without saving?',
    'discard-alert-message': 'Any changes you’ve made here will be lost.',
    'discard-alert-confirm': 'Discard',
    'discard-alert-cancel': 'Keep editing',
  },
} as const;

addTexts(unsavedChanges);

type Texts = typeof unsavedChanges;
declare module '../types' {
  interface EnglishTexts extends Texts {}
}
