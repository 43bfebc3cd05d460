import { britishKitOnboarding } from '../en-GB/kit-onboarding';
import { addTexts } from '../tables';

export const kitOnboarding = {
  'check-notifications': {
    title: 'Get reminders to stay on track',
    body: 'Reminders can help you achieve your goals & complete your tests accurately. People who enable them have a better chance of success.',
    decline: 'No thanks',
    accept: 'Enable notifications',
  },
  'pick-start-date-not-ready': {
    title: "Why didn't you pick a start date?",
    body: 'You can come back and pick it later.',
    chips: {
      '1': 'My next six weeks are busy',
      '2': "Want to make sure I'm ready",
      '3': 'Taken antibiotics',
      '4': 'Medical reason',
      '5': 'Not good timing for blood sugar monitor',
    },
    submit: 'Submit',
  },
  'scan-box': {
    'mini-title': 'Scan your kit',
    'main-title': 'Point the camera at the barcode inside your kit',
  },
  'test-kit-onboarding': {
    'scan-issues': {
      'invalid-title': 'Did you scan the wrong barcode?',
      'invalid-body':
        'Scan the barcode inside your KIV kit. <highlight>Contact us</highlight> if you need help.',
      'valid-title': "Was that someone else's box?",
      'valid-body': 'Check the box has your name on it. <highlight>Contact us</highlight> if you need help.',
      'scan-again': 'Scan again',
    },
    'header-accessibility-label': 'Chat',
    'logout-accessibility-label': 'Log out',
    tracking: {
      loading: 'Fetching kit tracking details',
      error: 'Something went wrong, try again',
      'page-0': {
        title: 'Welcome to KIV, {{name}}!',
        'body-1': "We'll let you know when we start preparing your kit.",
      },
      'page-1': {
        title: "We're getting your kit ready...",
        body: "You're one step closer to personalized nutrition and better gut health! We'll let you know when it's on the way.",
      },
      'page-2': {
        title: 'Your test kit is on the way!',
        body: 'Your {{courier}} tracking code is <bold>{{code}}</bold>',
        'kit-arrived': "My kit's arrived",
        'track-kit': 'Track my kit',
      },
      'page-3': {
        title: 'Start learning about your body!',
        body: 'Scan the barcode inside your kit to choose your test start date.',
        'scan-kit': 'Scan my kit',
      },
    },
  },
} as const;

addTexts(kitOnboarding, britishKitOnboarding);

type Texts = typeof kitOnboarding;
declare module '../types' {
  interface EnglishTexts extends Texts {}
}
