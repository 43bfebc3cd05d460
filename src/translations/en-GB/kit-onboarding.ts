import type { kitOnboarding } from '../en/kit-onboarding';
import type { BritishTexts } from '../types';

export const britishKitOnboarding: BritishTexts<typeof kitOnboarding> = {
  'test-kit-onboarding': {
    tracking: {
      'page-1': {
        body: 'You’re one step closer to personalised nutrition and better gut health! We’ll let you know when it’s on the way.',
      },
    },
  },
};
