import { britishRecipeImport } from '../en-GB/recipe-import';
import { addTexts } from '../tables';

export const recipeImport = {
  'recipe-import-url': {
    title: 'Paste the URL from an online recipe',
    body: 'We’ll import it and score it for you',
    placeholder: 'Paste recipe URL',
    clear: 'Clear',
    button: 'Import recipe to KIV',
    'no-url-error-message': 'Please paste a recipe URL',
  },
  'recipe-import-image': {
    title: 'Import a recipe',
    hint: 'Snap a pic of the entire recipe page with clear text, or use a screenshot from your photo gallery.',
    'import-info': 'We are using AI to import the recipe. This might take a few seconds.',
  },
  'recipe-import-description': {
    title: 'What are you having?',
    placeholder: 'Describe your meal including key ingredients',
    'invalid-input': 'Please enter a description of your meal',
    'button-meal': 'Generate meal',
    'button-recipe': 'Generate a recipe',
    stop: 'Stop generating',
    tag: { homemade: 'Homemade', restaurant: 'Restaurant' },
    'tag-description': { homemade: 'Homemade', restaurant: 'Made in a restaurant' },
    'import-phase': {
      recipe: {
        analysing: {
          title: 'Analyzing your description',
          body: 'We are using AI to import the recipe. This might take a few seconds.',
        },
        generating: {
          title: 'Generating recipe',
          body: 'Tip: You can revise ingredients in the next step. Swipe left to remove or swap them if needed.',
        },
        scoring: {
          title: 'Scoring your recipe',
          body: 'Tip: You will be able to save it and add it to your meal',
        },
        'final-touches': { title: 'Almost there', body: '' },
      },
      meal: {
        analysing: {
          title: 'Analyzing your description',
          body: 'We are using AI to generate your meal. This might take a few seconds.',
        },
        generating: {
          title: 'Generating ingredients',
          body: 'Tip: You can revise ingredients in the next step.  Swipe left to remove or swap them if needed.',
        },
        scoring: {
          title: 'Scoring your meal',
          body: 'Tip: You will be able to save it as a recipe and add it to your meal',
        },
        'final-touches': { title: 'Almost there', body: '' },
      },
    },
    'discard-alert': {
      title: 'Stop generating recipe?',
      message: 'Closing this screen will stop the process of generating your recipe.',
      confirm: 'Stop',
      cancel: 'Continue',
    },
    'error-alert': {
      title: 'Something went wrong',
      message: 'There was an error generating the recipe. Please try again.',
      confirm: 'OK',
    },
  },
  'recipe-import-text': {
    title: "Sorry, we weren't able to import that recipe",
    body: 'You can copy and paste the ingredients below, or type them manually, one ingredient per line.',
    placeholder: 'Paste or type ingredients',
    button: 'Import ingredients to KIV',
    error: 'There was an error importing these ingredients',
    'alert-body-meal':
      'Some of the ingredients might have been imported incorrectly, please check them before saving the meal.',
    'alert-body-recipe':
      'Some of the ingredients might have been imported incorrectly, please check them before saving the recipe.',
    'alert-dismiss': 'OK',
  },
  'recipe-import': {
    title: 'Import a recipe',
    'from-image': { title: 'Scan a recipe page', button: "Let's go" },
    'from-url': { title: 'Import a web recipe', button: "Let's go" },
    'from-description': { title: 'Describe my meal', button: "Let's go" },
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

addTexts(recipeImport, britishRecipeImport);

type Texts = typeof recipeImport;
declare module '../types' {
  interface EnglishTexts extends Texts {}
}
