import type { firstLogging } from '../en/first-logging';
import type { BritishTexts } from '../types';

export const britishFirstLogging: BritishTexts<typeof firstLogging> = {
  'first-time-logging-onboarding': {
    'body-4':
      'When your results are ready, you’ll get personalised scores for your logged meals. This can help you understand which ones work best for you.',
    'body-6':
      'By logging your meals today, it will give us an accurate picture of your normal diet. The more you log, the more personalised your diet feedback and recommendations will be.',
    'body-6_plural':
      'By logging your meals for the next {{count}} days, it will give us an accurate picture of your normal diet. The more you log, the more personalised your diet feedback and recommendations will be.',
  },
};
