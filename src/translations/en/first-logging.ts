import { britishFirstLogging } from '../en-GB/first-logging';
import { addTexts } from '../tables';

/** Texts of the story that explains why and how to log meals. */
export const firstLogging = {
  'first-time-logging-onboarding': {
    'mini-title-1': 'Your diet assessment',
    'title-1': 'We want to understand your normal diet',
    'body-1':
      "Today, please log all of your meals in the KIV app. This includes everything you'll eat and drink.",
    'body-1_plural':
      "Over the next {{count}} days, please log all of your meals in the KIV app. This includes everything you'll eat and drink.",
    'mini-title-2': 'How to log your meals',
    'title-2': 'Log everything you eat & drink in the KIV app',
    'body-2':
      'To add a meal, tap the button in the bottom right-hand corner of your screen. You can search for ingredients, scan barcodes, or pick from recently added foods and meals.',
    'mini-title-4': 'Why log your meals?',
    'title-4': 'Get feedback on foods & meals you eat regularly',
    'body-4':
      'When your results are ready, you’ll get personalized scores for your logged meals. This can help you understand which ones work best for you.',
    'mini-title-6': 'Are you ready?',
    'title-6': 'Let’s start logging',
    'body-6':
      'By logging your meals today, it will give us an accurate picture of your normal diet. The more you log, the more personalized your diet feedback and recommendations will be.',
    'body-6_plural':
      'By logging your meals for the next {{count}} days, it will give us an accurate picture of your normal diet. The more you log, the more personalized your diet feedback and recommendations will be.',
    cta: 'Create meal',
  },
} as const;

addTexts(firstLogging, britishFirstLogging);

type Texts = typeof firstLogging;
declare module '../types' {
  interface EnglishTexts extends Texts {}
}
