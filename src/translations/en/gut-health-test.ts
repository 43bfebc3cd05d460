import { britishGutHealthTest } from '../en-GB/gut-health-test';
import { addTexts } from '../tables';

export const gutHealthTest = {
  'do-gut-health-test': {
    'holding-task-title': 'Do your gut health test',
    'edit-task-option-2-update': 'Update collection time',
    'mini-title-1': 'Your gut health test',
    'title-1': 'Let’s meet the bacteria in your gut',
    'body-1':
      'Read the steps first so you know what to do. Then wait until you need to poop, and allow five minutes.\n\nIf you can’t go today, just try again tomorrow.',
    'mini-title-2': 'Get ready',
    'title-2': 'Lay out the tube, the sampling sheet and the bag',
    'body-2': 'Put everything within reach of the toilet, and wash your hands.',
    'mini-title-3': 'Step 1',
    'title-3': 'Pee first, then flush',
    'body-3': 'Don’t let urine or water get into your sample.',
    'mini-title-4': 'Step 2',
    'title-4': 'Poop in the center of the sampling sheet',
    'body-4':
      'First, lay the sheet over the toilet and stick its ends to the seat, so it hangs above the water.',
    'mini-title-5': 'Step 3',
    'title-5': 'Unscrew the tube and take out the little spoon',
    'body-5':
      'Do not spill the liquid inside the tube. If you do, we will not be able to analyze your sample.',
    'mini-title-6': 'Step 4',
    'title-6': 'Fill the spoon once',
    'body-6':
      'Take the poop from a few different spots. More isn’t better: an overfilled tube can’t be tested.',
    'mini-title-7': 'Step 5',
    'title-7': 'Put the spoon back into the tube',
    'body-7': 'The spoon is part of the lid and stays inside. Screw the lid on tight before you go on.',
    'mini-title-9': 'Step 6',
    'title-9': 'Shake the tube for 30 seconds',
    'body-9': 'The sample should mix with the liquid. A few bits may remain.',
    'mini-title-10': 'Step 7',
    'title-10': 'Check that the lid is tight',
    'body-10':
      'If the lid is loose, the tube can leak on its way to the lab, and we can’t test your poop sample.',
    'mini-title-11': 'Step 8',
    'title-11-bag-gb': 'Seal the tube in the clear return bag',
    'title-11-bag-us': 'Seal the tube in the return bag with the red label',
    'body-11':
      'Then put the bag into the return box. Flush what’s left, throw the sheet in the trash, and wash your hands.',
    'mini-title-12': 'Well done!',
    'title-12': 'When did you collect your sample?',
    'cta-lets-go': 'Enter the time',
    'when-collected': 'When did you collect your stool sample?',
  },
  'return-stool-sample': {
    'holding-page-title-preview': 'Mail stool sample to our lab',
    'mini-title': 'Returning your stool sample',
    'title-bag-gb': 'Post your gut health test return box via Royal Mail as soon as possible',
    'title-bag-us': 'Post your gut health test return box as soon as possible',
    'body-gb':
      'Drop the return box in your nearest postbox: the postage is prepaid.\n\nThe sooner your sample arrives, the sooner we can send your results.',
    'body-us':
      'Use the box labeled <bold>Gut health return</bold>.\n\nCheck the label on the <bold>Gut health return</bold> box for the carrier, then take the box to their nearest drop-off point. The sooner your sample arrives, the sooner we can send your results.',
    'cta-complete': 'Mark this task as complete',
  },
} as const;

addTexts(gutHealthTest, britishGutHealthTest);

type Texts = typeof gutHealthTest;
declare module '../types' {
  interface EnglishTexts extends Texts {}
}
