import { addTexts } from '../tables';

const barcodeScan = {
  'core-loop-barcode-error': {
    'invalid-barcode-error': {
      title: "Looks like we don't support that type of barcode, please try another",
    },
    'generic-error': { title: 'Something went wrong, please try again' },
  },
  'core-loop-barcode-failed': {
    title: "This item isn't in our database yet",
    subtitle: 'Let us know what you tried to scan',
    'radio-button-food-and-drink': 'Food & drink',
    'radio-button-meal-replacement': 'Meal replacement',
    'radio-button-supplements': 'Supplements',
    'radio-button-medication': 'Medication',
    'submit-button-text': 'Submit',
  },
  'core-loop-barcode-result': {
    'multiple-results-title': "We've found {{count}} items",
    'meal-logged': 'Meal logged',
  },
} as const;

addTexts(barcodeScan);

type Texts = typeof barcodeScan;
declare module '../types' {
  interface EnglishTexts extends Texts {}
}
