import { addTexts } from '../tables';

const barcodeScan = {
  'barcode-scan': {
    'scan-barcode': 'Point the camera at a barcode',
    'enter-barcode': 'Enter barcode',
    'enter-barcode-manually': 'Type in the barcode',
    'log-out': 'Log out',
    'error-modal': {
      'internet-connection-error': {
        title: 'You’re offline. Scan the barcode again once you’re back online.',
      },
      'invalid-barcode-error': { title: 'This isn’t a food barcode. Try another one on the packaging.' },
      'generic-error': { title: 'We couldn’t look up this product. Please scan it again.' },
    },
    'failure-modal': {
      header: 'We don’t know this food yet',
      body: 'Help us add it: all we need is a few photos of the packaging.',
      callout: 'You can log the food once we’ve scored it.',
      cta: 'Add this food',
    },
  },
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
