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
      'question-url': "How useful is 'Import a recipe'?",
      'question-text': "How useful is 'Import a recipe'?",
      'question-image': "How useful is 'Import a recipe'?",
      'question-description': "How useful is 'Describe my meal'?",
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
