import { britishFirstMeal } from '../en-GB/first-meal';
import { addTexts } from '../tables';

/** Texts of the onboarding, from the offer of reminders to the first meal: the member's own or an example. */
export const firstMeal = {
  'notifications-onboarding': {
    title: 'Want me to remind you to be mindful around your meal times?',
    'cta-1': 'Remind me',
    'cta-2': 'No, thanks',
  },
  'do-you-have-food': {
    'pre-text': 'Let me show you how it works...',
    title: 'Do you have a meal or snack nearby?',
    button: { yes: 'Yes, I do', no: "No, I don't", continue: 'Continue' },
    accessibility: {
      yes: 'Indicate that you have food nearby',
      no: "Indicate that you don't have food nearby",
    },
    celebration: {
      default: 'You can practice mindful eating by taking a photo of your meal',
      yes: 'Great, let me show you how KIV works',
      no: "No problem. I'll show you how KIV works",
    },
  },
  'pre-defined-meal': {
    'has-food': {
      body: 'Snap a photo of your meal and see how healthy it is',
      cta: 'Take a photo',
      'accessibility-label': 'Go to camera to take a photo',
      'accessibility-hint': 'Opens the meal logging camera screen',
    },
    'no-food': {
      body: "No problem. I'll show you how KIV works",
      cta: 'Choose photo from gallery',
      'accessibility-label': 'Select photo from gallery',
      'accessibility-hint': 'Opens the photo gallery',
    },
    'select-example': 'or tap to select an example photo',
    'pre-defined-meals': {
      'grilled-halloumi': {
        'accessibility-label': 'Select Grilled Halloumi',
        'accessibility-hint': 'Select to log a grilled halloumi meal',
      },
      'stuffed-peppers': {
        'accessibility-label': 'Select Stuffed Peppers',
        'accessibility-hint': 'Select to log a stuffed peppers meal',
      },
      'chicken-poke': {
        'accessibility-label': 'Select Chicken Poké',
        'accessibility-hint': 'Select to log a chicken poke meal',
      },
    },
    'capture-instruction': 'Snap to find out how healthy it <italic>really</italic> is',
    'capture-button': {
      'accessibility-label': 'Capture photo and log meal',
      'accessibility-hint': 'Captures a photo of the pre-selected meal and logs it as a meal',
    },
  },
  'pre-defined-meal-carousel-screen': {
    'variant-b': {
      title: 'Choose an example meal or snack to see how KIV works',
      'loop-title': 'Want to see how another meal or snack scores?',
      'cta-show-me': 'Show me',
      'cta-not-now': 'Not now',
    },
    'variant-c': {
      'title-breakfast': 'Start with breakfast. Pick one and see KIV in action.',
      'title-dinner': "Let's see how another one scores. Pick a lunch or dinner.",
      'title-snack': 'Snacks can surprise you. Pick one to see how it scores.',
      'cta-choose-meal': 'Choose meal',
    },
  },
  'what-are-beans-screen': {
    body: 'You earn beans for every meal you log. Save them up to <italic>level up</italic>.',
    cta: 'Got it',
  },
} as const;

addTexts(firstMeal, britishFirstMeal);

type Texts = typeof firstMeal;
declare module '../types' {
  interface EnglishTexts extends Texts {}
}
