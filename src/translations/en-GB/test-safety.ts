import type { testSafety } from '../en/test-safety';
import type { BritishTexts } from '../types';

export const britishTestSafety: BritishTexts<typeof testSafety> = {
  'test-safety': {
    sensor: {
      who: '<bold>Don’t wear a sensor</bold> if your skin reacts to plasters. Ask your doctor first if you are pregnant or on dialysis, bleed easily or have a pacemaker.',
    },
    blood: {
      needle:
        '<bold>There is a needle in your kit.</bold> Once you’ve used it, put it in a sharps bin, never in the rubbish or the return box. Ask a pharmacy where to get a bin, and how to dispose of it.',
    },
  },
};
