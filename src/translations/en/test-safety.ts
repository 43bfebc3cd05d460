import { britishTestSafety } from '../en-GB/test-safety';
import { addTexts } from '../tables';

/** Who must not do what a test asks for, and what to do instead. */
export const testSafety = {
  'test-safety': {
    'mini-title': 'Before you begin',
    test: {
      title: 'Is the test right for you?',
      who: '<bold>Don’t take it</bold> while you are pregnant or breastfeeding, if you have or had an eating disorder, or if you can’t have wheat, milk or egg.',
      ask: '<bold>Ask your doctor first</bold> if you have diabetes or another illness, or take medicine. The test has long fasts and very sweet meals.',
      medicine:
        '<bold>Never skip or change a medicine</bold> because of the test, unless your doctor tells you to.',
      instead:
        '<bold>Not sure?</bold> Ask us in the support chat before you choose a date. Your kit can wait.',
    },
    fast: {
      title: 'Is it safe for you to fast?',
      who: '<bold>Don’t fast</bold> if you are pregnant or breastfeeding, or have or had an eating disorder. With diabetes, fast only if your doctor agrees and has told you how to take your medicine: your blood sugar can fall too low.',
      medicine:
        '<bold>Take any other medicine as always</bold>, with water. If it has to be taken with food, eat, and leave the test out.',
      stop: '<bold>Shaky, faint or confused?</bold> Have something sweet at once, and stop the test. You matter more than it does.',
      instead: '<bold>Can’t fast?</bold> Leave the test out, and tell us in the support chat.',
    },
    meals: {
      title: 'Can you eat this meal?',
      pack: '<bold>Read the ingredients on the pack first.</bold> There is wheat, milk and egg in it, and a lot of sugar.',
      who: '<bold>Don’t eat it</bold> if you are allergic to anything in it, are pregnant or breastfeeding, or have or had an eating disorder. With diabetes, eat it only if your doctor agrees.',
      medicine: '<bold>Take your medicine as always</bold>, with diabetes as your doctor told you.',
      instead: '<bold>Can’t eat it?</bold> Leave the test out, and tell us in the support chat.',
    },
    sensor: {
      title: 'Is a sensor right for you?',
      who: '<bold>Don’t wear it</bold> if your skin reacts to bandages. Ask your doctor first if you are pregnant, on dialysis, bleed easily or have a pacemaker.',
      medicine:
        '<bold>Never skip or change a medicine</bold> because of it. With diabetes, keep to the meter that you have.',
      scan: '<bold>Take it off</bold> before an X-ray, a CT or an MRI scan.',
      instead: '<bold>Can’t wear it?</bold> Tell us in the support chat.',
    },
    blood: {
      title: 'Is it safe for you to take blood?',
      who: '<bold>Ask your doctor first</bold> if you bleed easily or take a blood thinner. Take all your medicine as always.',
      faint: '<bold>Do you faint at the sight of blood?</bold> Sit down, and have somebody with you.',
      needle:
        '<bold>There is a needle in your kit.</bold> Once it is used, put it in a sharps container, never in the trash or the return box. A pharmacy can tell you where to get one, and where it goes.',
    },
  },
} as const;

addTexts(testSafety, britishTestSafety);

type Texts = typeof testSafety;
declare module '../types' {
  interface EnglishTexts extends Texts {}
}
