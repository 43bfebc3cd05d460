import type { bloodTests } from '../en/blood-tests';
import type { BritishTexts } from '../types';

export const britishBloodTests: BritishTexts<typeof bloodTests> = {
  'blood-test-tasso-task': {
    'enough-blood': 'To analyse your sample, we need at least enough to cover the base of the tube.',
    confirmation: {
      body: '<bold>Rest for a few minutes.</bold> Put the used device in a <bold>sharps bin</bold>.',
    },
  },
};
