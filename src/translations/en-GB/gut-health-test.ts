import type { gutHealthTest } from '../en/gut-health-test';
import type { BritishTexts } from '../types';

export const britishGutHealthTest: BritishTexts<typeof gutHealthTest> = {
  'do-gut-health-test': {
    'body-1':
      "You'll need five minutes, and a poo. Read through the steps first, so that you know what to do.\n\nIf you can't go today, that's fine: do it tomorrow.",
    'title-4': 'Lay the sampling sheet over the toilet and poo on it',
    'body-5':
      "Hold the tube upright: the liquid in it keeps your poo sample fresh, so please don't spill it. If it gets on your skin, rinse it off.",
    'body-6': "Take the poo from a few different spots. More isn't better: an overfull tube can't be tested.",
    'body-10': "A loose lid leaks on its way to the lab, and your poo sample can't be tested.",
  },
};
