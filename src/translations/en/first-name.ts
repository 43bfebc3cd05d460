import { addTexts } from '../tables';

/** Texts of the screen that asks for the first name, and of the greetings at the end of the onboarding. */
const firstName = {
  'your-name': {
    title: 'What should I call you?',
    'name-placeholder': 'First name',
    'name-accessibility-label': 'First name input',
    'continue-cta': 'Continue',
  },
  'account-created': {
    title: 'Nice to meet you, {{name}}!',
    'cta-continue': 'Let’s go',
    'title-treatment': 'Nice to meet you, {{name}}! Got something to eat?',
    'cta-treatment': 'Snap my meal',
    'secondary-cta-treatment': 'Not now',
  },
  'marketing-opt-in': {
    title: 'Science is KIV’s superpower. Opt in to emails, and it’s yours too!',
    subtitle:
      'Get ongoing science and nutrition emails, news and offers from KIV. You can unsubscribe any time.',
    'yes-cta': 'Yes, please',
    'no-cta': 'No, thanks',
  },
  'onboarding-complete': {
    title: 'That’s all done. I can’t wait to take this journey together, {{name}}!',
  },
} as const;

addTexts(firstName);

type Texts = typeof firstName;
declare module '../types' {
  interface EnglishTexts extends Texts {}
}
