import type { onboardingIntro } from '../en/onboarding-intro';
import type { BritishTexts } from '../types';

export const britishOnboardingIntro: BritishTexts<typeof onboardingIntro> = {
  'app-intro-screen': {
    'goals-v2': { energize: 'Feel more energised' },
    'intro-text-7-energize': 'Feeling more energised',
  },
};
