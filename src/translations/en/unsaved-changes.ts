import { addTexts } from '../tables';

const unsavedChanges = {
  'unsaved-changed-alert': {
    'discard-alert-title': 'Discard your changes?',
    'discard-alert-message': "What you've entered here will be lost.",
    'discard-alert-confirm': 'Discard',
    'discard-alert-cancel': 'Keep editing',
  },
} as const;

addTexts(unsavedChanges);

type Texts = typeof unsavedChanges;
declare module '../types' {
  interface EnglishTexts extends Texts {}
}
