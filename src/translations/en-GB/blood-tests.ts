import type { bloodTests } from '../en/blood-tests';
import type { BritishTexts } from '../types';

export const britishBloodTests: BritishTexts<typeof bloodTests> = {
  'blood-test-tasso-task': {
    'enough-blood': 'To analyse your sample, we need at least enough to cover the base of the tube.',
    confirmation: {
      body: 'Keep the plaster on, and <bold>rest for a few minutes</bold>. If your arm still bleeds, press a clean pad on it. The used device goes into a <bold>sharps bin</bold>.',
    },
  },
};
