import { addTexts } from '../tables';

const setMeals = {
  'set-meals': {
    breakfast: 'Breakfast',
    lunch: 'Lunch',
    dinner: 'Dinner',
    snack: 'Snack',
    unknown: 'Meal',
    'item-cookies': 'Cookies',
    'item-muffins': 'Muffins',
    'eat-and-log': 'Eat & log your {{type}} {{item}}',
    'breakfast-0': 'First meal of the day',
    'lunch-180': '3 hours after breakfast',
    'lunch-240': '4 hours after breakfast',
    'fast-for-hours': 'Fast for {{hours}} hours',
    'fast-for-hours-minutes': 'Fast for {{hours}} hours {{minutes}} minutes',
    'fast-after-meal': 'After {{type}}',
    'fast-until': 'Fast until {{time}}',
    'fast-in-progress': 'In progress',
    'fast-over': 'The fast after this meal is over',
    'fast-over-body': 'Your fast began with your first bite.',

    // Instructions
    'before-you-start': 'Before you start',
    'step-1': 'Step 1',
    'step-2': 'Step 2',
    'step-3': 'Step 3',
    'ready-to-complete': 'Ready?',
    'i-understand': 'I understand',
    'cta-barcode-to-start': 'Scan barcode to start',
    'title-1': 'Make sure you are eating the right muffins and on time',
    'body-1-simpler': 'This task is for the {{type}} muffins.',
    'title-2': 'You will need to eat the entire pack of {{type}} muffins',
    'body-2':
      'If you don’t, we may not be able to give you accurate results. If you can’t finish them, please adjust the quantity at the end of this task.',
    'title-3': 'Open your {{type}} muffin pack and keep the packaging',
    'body-3': 'You’ll need to scan the barcode on your muffin pack after reading through these instructions.',
    'title-4': 'Eat your {{type}} muffins',
    'body-4-bullet-points-1':
      'Remove the muffin cups and microwave for <bold>20-30sec</bold>. They taste better warm!',
    'body-4-bullet-points-2': 'Record the <bold>exact time</bold> you start eating.',
    'body-4-bullet-points-3':
      'Finish the <bold>whole muffins</bold>, ideally within <bold>15min</bold> (but no longer than 90min).',
    'body-4-bullet-points-4':
      'You can have <bold>plain still water, black coffee, black tea or herbal tea</bold> with your meal. You don’t need to log these in the app.',
    'title-5': 'Log your muffins in the app by scanning the barcode on the next screen',
    'body-5': 'Tell us when you ate the muffins and confirm you ate the full quantity.',
    'title-6': 'Scan, eat and log your {{type}} muffins',

    // Options for a logged meal
    'holding-task-complete-title': '{{type}} {{item}}',
    'edit-task-option-delete': 'Mark as incomplete',
    'edit-task-option-scan': 'Change scanned meal',
    'edit-task-option-quantity': 'Update meal quantity',
    'edit-task-option-time': 'Update meal time',
    'edit-task-option-cancel': 'Cancel',
    'confirm-modal-title': 'Are you sure?',
    'confirm-modal-message': 'Updating this information can affect your results. Make sure it is correct.',
    'confirm-modal-update': 'Update',
    'confirm-modal-cancel': 'Cancel',

    // Choosing the pack and the time
    'scan-mini-title': 'Scan the barcode on the muffin label',
    'scan-title': 'Place the muffin barcode in the frame',
    'select-meal': 'Select meal',
    'cant-scan-mini-title': 'Select meal number',
    'cant-scan-title': 'Match the name underneath the barcode',
    'what-time': 'What time did you start eating your muffins?',
    'enter-exact-time': 'Enter the exact timing',
    'confirm-time': 'Confirm time',
    'update-time': 'Update time',

    // The amount eaten
    'amount-eaten': 'Amount eaten',
    'did-you-finish-title': 'Did you finish the whole pack of {{type}} muffins?',
    'did-you-finish-body':
      'If you didn’t, adjust quantity as we need to take this into account for your results.',
    'quantity-yes-ate-all': 'Yes, I ate the whole amount',
    'quantity-no-adjust': 'No, I need to adjust the quantity',
    'confirm-amount': 'Confirm amount',
    'adjust-quantity': 'Adjust quantity',
    warning: 'Important',
    'warning-title': 'Are you sure you can’t finish the whole pack of muffins?',
    'warning-body':
      'We may not be able to give you accurate results if you don’t finish the whole pack of muffins.\n\nIf you have tried but can’t finish them, adjust quantity so we can take this into account when calculating your results.',
    'quantity-selection-title': 'How many muffins were you able to eat?',
    'out-of-total-muffins': '{{quantity}} out of {{count}} muffins',

    // Unfinished meals, and the fast after a meal
    'contact-us': 'Contact us',
    'got-it': 'Got it',
    'incomplete-mini-title': 'Thank you',
    'incomplete-cant-calculate-results': 'Unfortunately, we won’t be able to calculate your results',
    'incomplete-take-into-account': 'We will take this into account when calculating results',
    'incomplete-get-in-touch':
      'Eating less than 1 muffin won’t give us enough information to calculate your results. Please contact our team to discuss what to do next.',
    'incomplete-less-accurate':
      'Please note: Not finishing the whole pack of muffins may lead to less accurate results.',
    'fasting-info-mini-title': "What's next?",
    'fasting-info-body':
      'While fasting, please avoid exercise, eating or drinking anything other than plain still water, black coffee or black/herbal tea.\n\nIf you do drink coffee or tea during this time, <bold>please do not add any sugar or sweetener.</bold>',

    cookies: {
      'title-1': 'Make sure you eat the correct pack of cookies and on time',
      'body-1-simpler':
        "This task is for the {{type}} cookies. Look for the packet that says '{{type}} test cookies'.",
      'title-2': 'You will need to eat the entire amount of both {{type}} cookies',
      'body-2':
        "If you don’t, we may not be able to give you accurate results. If you don't finish them, please adjust the quantity at the end of this task.",
      'title-3': 'Open your pack of {{type}} cookies and keep the packaging',
      'body-3':
        'You’ll need to scan the barcode on your cookie pack after reading through these instructions.',
      'title-4': 'Eat your {{type}} cookies',
      'body-4-bullet-points-1':
        '<bold>Record the exact time you start eating.</bold> You will enter this at the end of these instructions.',
      'body-4-bullet-points-2':
        'Finish the <bold>whole amount of both cookies</bold>, ideally within <bold>20 min</bold>.',
      'body-4-bullet-points-3':
        'You can have <bold>plain still water, black coffee, black tea or herbal tea</bold> with your meal. You don’t need to log these in the app.',
      'title-5': 'Log your cookies in the app by scanning the barcode',
      'body-5': 'Tell us when you started eating the cookies and confirm you ate the full quantity.',
      lunch: {
        'mini-title-2': 'Why are they blue?',
        'title-2': 'These blue cookies will help advance science',
        'body-2':
          'These cookies will help us understand your gut transit time - the time it takes for food to travel through your gut.\n\nOur research shows that gut transit time is linked to gut microbiome health.',
      },
      'scan-mini-title': 'Scan the barcode on the cookie pack label',
      'scan-title': 'Place the cookie pack barcode in the frame',
      'what-time': 'What time did you start eating your cookies?',
      'did-you-finish-title': 'Did you finish both cookies?',
      'button-1': "Yes I'm sure",
      'button-2': "I'll try again",
      'warning-title': 'Are you sure you can’t finish both cookies?',
      'warning-body':
        'We may not be able to give you accurate results if you don’t finish the whole pack of cookies.\n\nIf you have tried but can’t finish them, adjust quantity so we can take this into account when calculating your results.',
      'quantity-selection-title': 'How many cookies were you able to eat?',
      'out-of-total-cookies': '{{quantity}} out of {{count}} cookies',
      'incomplete-get-in-touch':
        'Eating less than 1 cookie won’t give us enough information to calculate your results. Please contact our team to discuss what to do next.',
      'incomplete-less-accurate':
        'Please note: Not finishing the whole quantity of cookies may lead to less accurate results.',
    },
  },
} as const;

addTexts(setMeals);

type Texts = typeof setMeals;
declare module '../types' {
  interface EnglishTexts extends Texts {}
}
