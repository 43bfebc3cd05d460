import { addTexts } from '../tables';

const genericForm = {
  'generic-form': {
    'default-cta': 'Next',
    error: {
      'loading-form': 'There was an error loading this page.\nPlease try again later.',
      'submitting-form': 'There was an error submitting this form.\nPlease try again later.',
    },
    success: { 'submitting-form': 'Your response has been recorded.' },
    'validation-errors': {
      'toast-message': 'Please select an option to continue',
      'error-title': 'Oops!',
      'error-body': "That's not quite right.",
      'error-cta': { text: 'Try again', 'accessibility-hint': 'Try again answering the same question' },
      'single-select': { required: 'Please make a selection' },
      'multi-select-equal': { required: 'Please select {{minChoices}} options' },
      'multi-select-min-max': {
        required: 'Please select between {{minChoices}} and {{maxChoices}} options',
      },
      'multi-select-min': { required: 'Please select at least {{minChoices}} options' },
      'multi-select-max': { required: 'Please select up to {{maxChoices}} options' },
      slider: { required: 'Please make a selection' },
    },
    accessibility: {
      'next-button': { 'accessibility-hint': 'Saves current answers and goes to next page' },
      'close-button': {
        'accessibility-label': 'Close form',
        'accessibility-hint': 'Exits form and returns to the previous screen',
      },
      progress: { 'accessibility-label': 'Progress' },
      'single-select': { title: 'Select one of the following options.' },
      'multi-select-equal': { title: 'Select {{minChoices}} items from the following options.' },
      'multi-select-min-max': {
        title: 'Select between {{minChoices}} and {{maxChoices}} items from the following options.',
      },
      'multi-select-min': { title: 'Select at least {{minChoices}} items from the following options.' },
      'multi-select-max': { title: 'Select up to {{maxChoices}} items from the following options.' },
      slider: { 'accessibility-hint': 'Slide left or right to select a value' },
    },
  },
} as const;

addTexts(genericForm);

type Texts = typeof genericForm;
declare module '../types' {
  interface EnglishTexts extends Texts {}
}
