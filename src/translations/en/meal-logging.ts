import { addTexts } from '../tables';

/** Texts of the quantity and time sheets, shared meals and the camera. */
const mealLogging = {
  'journal-meal-item-quantity-modal': {
    fetching: 'Fetching details',
    error: 'Oops, there was an error getting details for that item.',
    'select-label': 'Enter quantity',
    cta: 'Save quantity',
    serves: 'Serves: <bold>{{serves}}</bold>',
    scores: 'Scores:',
    'meal-impact': 'Meal impact:',
    servings: '{{count}} Serving',
    servings_plural: '{{count}} servings',
    percentage: '{{count}}%',
    refusal: {
      missing: 'Please enter a number.',
      nothing: 'Enter a number above 0, or delete the item.',
    },
    'high-calorie-item-check': {
      title: 'You entered {{quantityAndUnit}}',
      body: 'Is this right?',
      'cta-confirm': 'Save',
      'cta-cancel': 'Edit',
    },
  },
  'journal-meal-picker-modal': {
    'title-edit': 'Update meal time',
    'title-edit-unsaved': 'Select meal time',
    'title-generic': 'What are you having?',
    'title-today': 'What are you having?',
    'title-tomorrow': 'What will you have tomorrow?',
    'title-yesterday': 'What did you have yesterday?',
    'title-future': 'What will you have on {{date}}?',
    'title-past': 'What did you have on {{date}}?',
    cta: 'Continue',
    'cta-save': 'Save',
    'cta-update': 'Update',
  },
  'open-shared-meal': {
    'error-message': 'We couldn’t open this meal. Please try again',
    'error-message-pre-test': 'You can start logging on the first day of your tests',
  },
  'info-messages': { 'image-upload-fail': 'Image failed to upload.' },
  camera: {
    'allow-access': {
      title: 'Allow KIV to access your camera',
      body: 'This will allow you to scan your kit, barcodes & take pictures of your meals',
      'in-browser':
        'To allow camera access, find the setting by your browser’s address bar. Then come back here.',
      'open-settings': 'Open settings',
      'open-settings-accessibility-hint': 'Navigates away from the KIV app and opens your device settings',
    },
    'not-started': {
      title: 'The camera didn’t start',
      body: 'Another app may be using the camera. Close that app and try again.',
      'try-again': 'Try again',
    },
    retake: 'Retake photo',
    confirm: 'Confirm photo',
    'photo-library': 'Choose from your photos',
    'switch-camera': 'Switch camera',
  },
} as const;

addTexts(mealLogging);

type Texts = typeof mealLogging;
declare module '../types' {
  interface EnglishTexts extends Texts {}
}
