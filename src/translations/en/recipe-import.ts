import { addTexts } from '../tables';

const recipeImport = {
  'recipe-import-text': {
    'alert-body-meal':
      'Some of the ingredients might have been imported incorrectly, please check them before saving the meal.',
    'alert-body-recipe':
      'Some of the ingredients might have been imported incorrectly, please check them before saving the recipe.',
    'alert-dismiss': 'OK',
  },
  'recipe-import': {
    creator_prefix: 'by',
    feedback: {
      'response-0': 'Not at all',
      'response-1': 'Not very',
      'response-2': 'Somewhat',
      'response-3': 'Very',
      'response-4': 'Extremely',
    },
  },
} as const;

addTexts(recipeImport);

type Texts = typeof recipeImport;
declare module '../types' {
  interface EnglishTexts extends Texts {}
}
