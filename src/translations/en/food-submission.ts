import { britishFoodSubmission } from '../en-GB/food-submission';
import { addTexts } from '../tables';

export const foodSubmission = {
  'freemium-ugc': {
    'ugc-unavailable-modal': {
      title: "We don't score medications",
      body: 'Try scanning a different food item.',
      'button-text': 'Close',
    },
    'ugc-intro-modal': {
      title: "This item isn't in our database yet. Shall we add it for you?",
      body: "Just add a few pictures and we'll do the rest.",
      'callout-text': 'We don’t score medications.',
      'button-text': 'Add new item',
    },
    'ugc-info-screen': {
      'page-step': 'Step {{step}}',
      'leave-alert': {
        title: 'Are you sure?',
        message: "We won't be able to score this food unless you submit all of the required photos.",
        discard: 'Discard',
        cancel: 'Cancel',
      },
      barcode: {
        title: 'Take a photo of the barcode',
        body: 'Make sure the barcode is clearly visible',
        'footer-button-text': 'Take photo',
      },
      'nutritional-info': {
        title: 'Take a photo of the nutrition info',
        body: "Make sure you share a photo of the nutrition label, don't take a photo of the traffic-light label",
        'footer-button-text': 'Take photo',
      },
      ingredients: {
        title: 'Take a photo of the ingredients list',
        body: 'Make sure the ingredients list is clear and legible in your photo',
        'footer-button-text': 'Take photo',
      },
      'front-of-pack': {
        title: 'Take a photo of the front of the pack',
        body: 'Make sure the brand and name of the item are clearly visible to help us identify your item correctly',
        'footer-button-text': 'Take photo',
      },
      submitted: {
        title: 'You’re helping people improve their food choices!',
        body: 'Thanks for adding a new item, this will help thousands of people find healthier choices.',
        'footer-button-text': 'Done',
      },
    },
    'ugc-camera-screen': {
      'tap-to-take-photo': 'Tap to take a photo',
      flash: 'Flash',
      submit: 'Submit',
      retake: 'Retake photo',
      'capture-error': { title: 'Photo capture error', body: 'Please try again' },
      'camera-mode': { body: "Make sure it's clearly visible and not blurry" },
      'preview-mode': {
        title: 'Confirm photo',
        body: {
          barcode: 'Is the whole barcode clearly visible?',
          'nutritional-info': 'Is the nutrition info clearly visible?',
          ingredients: 'Is the ingredients list clearly visible?',
          'front-of-pack': 'Is the brand clearly visible?',
        },
      },
    },
  },
  'add-food-to-database': {
    splash: {
      'thank-you': 'Thank you for helping',
      header: 'Add a new item in a few steps',
      exclusions:
        'We can score food items and some supplements (protein powders and fiber supplements). We don’t score supplements with few macronutrients (such as vitamins and cod liver oil tablets).',
      'more-info': 'What can be scored?',
      next: 'Get started',
    },
    steps: {
      barcode: {
        stepText: 'Step 1 of 4',
        header: 'Show us the barcode',
        subheader: 'The code tells us which food it is. Lay the pack flat so we can see the whole barcode.',
        cta: 'Take a photo',
        'photo-instructions': 'Take a photo of the barcode',
      },
      back: {
        stepText: 'Step 2 of 4',
        header: 'Now the nutrition label',
        subheader: 'Look for the table on the back or side of the pack.',
        cta: 'Take a photo',
        'photo-instructions': 'Take a photo of the nutrition label',
      },
      ingredients: {
        stepText: 'Step 3 of 4',
        header: 'What’s in it?',
        subheader: 'The whole ingredients list needs to be legible.',
        cta: 'Take a photo',
        'photo-instructions': 'Take a photo of the ingredients list',
      },
      front: {
        stepText: 'Step 4 of 4',
        header: 'Last, the front of the pack',
        subheader: 'The brand and name tell us what the food is.',
        cta: 'Take a photo',
        'photo-instructions': 'Take a photo of the front of the pack',
      },
      submit: {
        stepText: 'All done',
        header: 'Ready to send',
        subheader: 'We’ll check your photos and add the food to our database.',
        cta: 'Send',
        'success-message': 'Thank you! Your photos are on their way to us. The food isn’t in your diary yet.',
        'failure-message': 'Your photos couldn’t be sent. Please try again.',
      },
    },
  },
  'could-not-score-food-screen': {
    'item-added': 'Reviewed on {{candidateDate}}',
    'could-score': 'We couldn’t score {{candidateName}}',
    'could-score-fallback': 'We couldn’t score the food you sent us',
    reason:
      'We can only score foods with enough calories, fat, carbohydrate, protein or fiber. You can log a similar food in your diary instead.',
    'more-info': 'More about adding foods',
    cta: 'Go to my diary',
  },
} as const;

addTexts(foodSubmission, britishFoodSubmission);

type Texts = typeof foodSubmission;
declare module '../types' {
  interface EnglishTexts extends Texts {}
}
