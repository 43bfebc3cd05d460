import type { gutHealthTest } from '../en/gut-health-test';
import type { BritishTexts } from '../types';

export const britishGutHealthTest: BritishTexts<typeof gutHealthTest> = {
  'do-gut-health-test': {
    'body-1':
      'You’ll need five minutes, and a poo. Read through the steps first, so that you know what to do.\n\nIf you can’t go today, just try again tomorrow.',
    'title-4': 'Poo in the centre of the sampling sheet',
    'body-5':
      'Do not spill the liquid inside the tube. If you do, we will not be able to analyse your sample.',
    'body-6': 'Take the poo from a few different spots. More isn’t better: an overfull tube can’t be tested.',
    'body-10':
      'If the lid is loose, the tube can leak on its way to the lab, and we can’t test your poo sample.',
    'body-11':
      'Then put the bag into the return box. Flush what’s left, throw the sheet in the bin, and wash your hands.',
  },
};
