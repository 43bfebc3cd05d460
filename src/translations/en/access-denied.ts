import { britishAccessDenied } from '../en-GB/access-denied';
import { addTexts } from '../tables';

export const accessDenied = {
  'access-denied': {
    title: 'Membership',
    support: 'Contact us',
    'log-out': 'Log out',
    header: 'We’d love to have you back',
    'header-subtext':
      'Your membership has ended, but everything you’ve learned about your body is still here.',
    'last-a-member': 'What’s waiting for you',
    'what-you-get': 'Here’s what you get when you come back:',
    'rejoin-cards': {
      scores: {
        title: 'Personalized food scores',
        body: 'See how well each food works for you, based on your own test results.',
      },
      'photo-logging': {
        title: 'Log meals with a photo',
        body: 'Take a picture, and we’ll work out what’s on your plate.',
      },
      programs: {
        title: 'Programs at your own pace',
        body: 'Short lessons and small challenges that turn into habits.',
      },
      recipes: {
        title: 'Recipes for you',
        body: 'Ideas for every meal, each with a personal score.',
      },
      clubs: {
        title: 'Clubs to keep you going',
        body: 'Swap ideas and cheer each other on.',
      },
      'meal-planning': {
        title: 'Your week, planned',
        body: 'Choose your meals, and your shopping list writes itself.',
      },
    },
    'your-questions': 'Your questions',
    faq: {
      'test-results': {
        title: 'Do I still have my test results?',
        body: 'Yes, they’re safe with us. You’ll see them in the app as soon as you rejoin.',
      },
      'new-test': {
        title: 'Do I need a new test?',
        body: 'No, your first results still count. If you’d like to see what’s changed, you can order a gut health retest later.',
      },
      renew: {
        title: 'How do I renew my membership?',
        body: 'Tap the headset icon at the top of this page and tell us which membership you’d like: {{plan1}} or {{plan2}}. We’ll do the rest.',
        'plan-1-uk': '4 months for £99.99',
        'plan-2-uk': '12 months for £240',
        'plan-1-us': '4 months for $99.99',
        'plan-2-us': '12 months for $240',
      },
    },
    'renew-cta': 'Renew membership',
    'renew-toast': 'Tap the headset icon at the top, and we’ll help you renew.',
  },
} as const;

addTexts(accessDenied, britishAccessDenied);

type Texts = typeof accessDenied;
declare module '../types' {
  interface EnglishTexts extends Texts {}
}
