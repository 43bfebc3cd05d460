import { britishBloodTests } from '../en-GB/blood-tests';
import { addTexts } from '../tables';

export const bloodTests = {
  'blood-test-tasso-task': {
    'mini-title-1': 'Your blood test',
    'title-1': 'A few drops from your arm are all it takes',
    'body-1':
      '<bold>Your test meals come first</bold>, followed by a fast. For the blood test, you’ll need 15 minutes, a table and one free hand.',
    assemble: {
      'mini-title-1': 'Part 1 of 3',
      'title-1': 'Get the device and your arm ready',
      'body-1': '<bold>Warm hands and a warm arm</bold> help the blood flow. Drink a glass of water, too.',
      'step-label': 'Get ready · {{index}} of {{count}}',
    },
    collect: {
      'mini-title-1': 'Part 2 of 3',
      'title-1': 'Collect your blood',
      'body-1': 'The device does the work. It takes <bold>up to five minutes</bold>, and barely hurts.',
      'step-label': 'Collect · {{index}} of {{count}}',
    },
    'mini-title-2': 'A quick check',
    'title-2': 'Did you collect enough blood?',
    'enough-blood': 'To analyze your sample, we need at least enough to cover the base of the tube.',
    'cta-i-havent': 'No, not enough',
    'cta-i-have': 'Yes, enough',
    package: {
      'mini-title-1': 'Part 3 of 3',
      'title-1': 'Pack your sample',
      'body-1': 'Keep the tube <bold>upright</bold> until it’s in its box.',
      'step-label': 'Pack · {{index}} of {{count}}',
      'log-blood-test-cta': 'Log your blood test',
      'log-blood-test-cta-accessibility-hint': 'Asks when you collected your blood.',
    },
    'reach-out': {
      'screen-title': 'We can help',
      'mini-title': 'Not enough blood?',
      title: 'Don’t worry, it happens',
      body: 'Keep the tube closed, and don’t throw it away. Tell us what happened, and we’ll work out what to do next.',
      cta: 'Contact us',
      'cta-accessibility-label': 'Contact us',
      'cta-accessibility-hint': 'Opens the support chat.',
    },
    confirmation: {
      'mini-title': 'Blood test logged',
      title: 'Well done! That was the hard part',
      body: '<bold>Rest for a few minutes.</bold> Put the used device in a <bold>sharps container</bold>.',
      cta: 'What happens next?',
    },
    'post-sample': {
      'mini-title': 'Next step',
      title: 'Send your sample today',
      body: 'Your sample won’t keep for long. <bold>Your diary shows you how to send it.</bold>',
      next: 'Next',
      cta: 'Back to my diary',
    },
  },
  'blood-test-research': {
    'mini-title-1': 'Your research blood test',
    'title-1': 'A small sample that helps us understand food better',
    'body-1': 'Do the test <bold>before your first meal</bold>. Allow about ten minutes.',
    'mini-title-2': 'Before you begin',
    'title-2': 'Is your stomach empty?',
    'story-bullet-point-1':
      'You’ve had <bold>nothing but water</bold> for ten hours. If not, contact us before you start: tap the headset icon in your diary.',
    'story-bullet-point-2': 'You haven’t eaten your <bold>test breakfast</bold> yet.',
    'mini-title-3': 'Collect and scan',
    'title-3': 'Collect blood as shown in the leaflet, then scan the tube',
    'body-3': 'The barcode has <bold>12 digits</bold> and links the sample to you.',
    'button-cta': 'Scan the tube',
    'barcode-scanner': {
      'mini-title': 'Research blood test',
      title: 'Scan the barcode on your tube',
      'enter-barcode': 'Type in the barcode',
      'enter-digits': 'Enter the 12 digits on your tube',
      'incorrect-match': 'This code should have 12 digits. Please check it.',
    },
    'wrong-barcode': 'Incorrect barcode, please try again.',
    'please-wait': "Please wait, we're updating the task",
    'not-changed': 'Failed to update blood test barcode',
    instructions: {
      'mini-title': 'Your sample',
      title: 'Turn the tube over ten times, then let it stand',
      body: 'Turn it <bold>gently</bold>, and leave it upright for <bold>half an hour</bold>. You can log your test in the meantime.',
      cta: 'Next',
    },
    'package-instructions': {
      'mini-title': 'Pack it',
      title: 'Put the tube in its bag, and the bag in the return box',
      body: 'Wait until <bold>the half hour is up</bold>. Leave the soft pad in the bag, and press the bag shut.',
      cta: 'Log the time',
    },
    confirmation: {
      'mini-title': 'Blood test logged',
      title: 'Well done! Send your sample today',
      body: 'Your sample won’t keep for long. <bold>Your diary shows you how to send it.</bold>',
    },
  },
  'prepare-for-blood-test-tasso-task': {
    'cta-incomplete': 'I’m ready',
    'cta-incomplete-accessibility-hint': 'Marks this task as complete.',
    'cta-complete': 'Close',
    'cta-complete-accessibility-hint': 'Goes back to your diary.',
  },
  'fast-before-blood-test-research-task': {
    miniTitle: 'Preparing for your blood test',
    title: 'Fast for 10 hours overnight',
    body: 'Have nothing but water for at least ten hours before your morning blood test. If you have diabetes, follow your doctor’s advice on your medication. If you don’t have diabetes, take it as usual.',
    cta: 'Mark this task as complete',
  },
  'mail-blood-test': {
    'holding-title': 'Mail blood sample to our lab',
    'mini-title-1': 'Step 1',
    'title-1': 'Check your blood sample card',
    'description-1':
      'If you did the blood test, check that your name is printed on the card, and that the circles look like the ones on the ideal card in the leaflet.\n\n<bold>If not, contact us: tap the headset icon in your diary.</bold>',
    'mini-title-2': 'Step 2',
    'title-2': 'Once fully dried, place your card into the blood sample return bag and seal it',
    'description-2':
      'Give the card at least an hour to dry.\n\n<bold>Don’t take anything out of the bag.</bold>',
    'mini-title-3': 'Step 3',
    'title-3-gb':
      'Place the sealed blood sample return bag in the prepaid return mailer box and mail it via Royal Mail',
    'title-3-us':
      'Place the sealed blood sample return bag in the prepaid return mailer box and mail it via UPS',
    'description-3':
      'Use the box marked <bold>“Blood sample”</bold>.\n\nSend it today, or on the next business day.',
  },
  'mail-blood-test-tasso': {
    'mini-title-1': 'Returning your blood sample',
    'title-1-gb': 'Post your blood test return box via Royal Mail as soon as possible',
    'title-1-us': 'Mail your blood test return box via UPS as soon as possible',
    'description-1-gb':
      'If you did the blood test, take the <bold>blood test return box</bold> to a postbox or a post office.\n\n<bold>Return it today, or on the next working day.</bold>',
    'description-1-us':
      'If you did the blood test, take the box to a UPS store or drop box.\n\n<bold>Return it today, or on the next business day.</bold>',
  },
  'mail-blood-test-nightingale': {
    'mini-title-1': 'Returning your two blood samples',
    'title-1-gb': 'Post your return boxes via Royal Mail today',
    'title-1-us': 'Mail your return boxes via UPS today',
    'description-1-gb':
      'If you did both blood tests, post <bold>two boxes</bold>, one for each sample. Both fit in a postbox.',
    'description-1-us':
      'If you did both blood tests, mail <bold>two boxes</bold>, one for each sample. Take both to a UPS store or drop box.',
  },
} as const;

addTexts(bloodTests, britishBloodTests);

type Texts = typeof bloodTests;
declare module '../types' {
  interface EnglishTexts extends Texts {}
}
