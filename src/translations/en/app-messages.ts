import { addTexts } from '../tables';

const appMessages = {
  'app-messages': {
    'meal-added-to-journal': '{{type}} has been added to diary',
    'meal-updated': '{{type}} updated',
    'meal-removed-to-journal': 'Meal has been removed',
    'meal-close-snackbar': 'Close',
  },
} as const;

addTexts(appMessages);

type Texts = typeof appMessages;
declare module '../types' {
  interface EnglishTexts extends Texts {}
}
