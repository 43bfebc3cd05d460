import type { bloodTests } from '../en/blood-tests';
import type { BritishTexts } from '../types';

export const britishBloodTests: BritishTexts<typeof bloodTests> = {
  'blood-test-tasso-task': {
    'enough-blood': 'To analyse your sample, we need at least enough to cover the base of the tube.',
    confirmation: {
      body: '<bold>Rest for a few minutes.</bold> Put the used device in a <bold>sharps bin</bold>.',
    },
  },
  'mail-blood-test': {
    'description-3':
      'Use the box marked <bold>“Blood sample”</bold>.\n\nSend it today, or on the next working day.',
  },
};
