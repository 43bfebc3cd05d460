import { britishTestSafety } from '../en-GB/test-safety';
import { addTexts } from '../tables';

/** Texts of the safety pages: who must not fast, eat the test meals, wear a sensor or take blood, and what to do instead. */
export const testSafety = {
  'test-safety': {
    'mini-title': 'Before you begin',
    test: {
      title: 'Is the test right for you?',
      who: '<bold>Don’t take the test</bold> if you are under 18, underweight, pregnant or breastfeeding, have ever had an eating disorder, or can’t eat wheat, milk or egg.',
      ask: '<bold>Ask your doctor first</bold> if you have diabetes or another condition, or take medication. The test includes long fasts and very sweet meals.',
      medicine:
        '<bold>Never skip or change your medication</bold> because of the test, unless your doctor tells you to.',
      instead:
        '<bold>Not sure?</bold> Ask us before your test. After these pages, tap the headset icon at the top.',
    },
    fast: {
      title: 'Is it safe for you to fast?',
      who: '<bold>Don’t fast</bold> if you are under 18, underweight, pregnant or breastfeeding, or have ever had an eating disorder. If you have diabetes, fast only if your doctor agrees and has told you how to take your medication: your blood sugar can fall too low.',
      medicine:
        '<bold>If your medication isn’t for diabetes, take it as usual</bold>, with water. If you need to take it with food, eat, and skip the test.',
      stop: '<bold>Shaky, faint or confused?</bold> Have something sweet right away, and stop the test. You matter more than the test.',
      instead: '<bold>Can’t fast?</bold> Skip the test, and contact us: tap the headset icon in your diary.',
    },
    meals: {
      title: 'Can you eat this meal?',
      pack: '<bold>Read the ingredients on the pack first.</bold> The meal contains wheat, milk and egg, and a lot of sugar.',
      who: '<bold>Don’t eat this meal</bold> if it contains anything you can’t eat, or if you are under 18, underweight, pregnant or breastfeeding, or have ever had an eating disorder. If you have diabetes, eat it only if your doctor agrees.',
      medicine:
        '<bold>If you have diabetes, follow your doctor’s advice on your medication.</bold> If you don’t have diabetes, take it as usual.',
      instead:
        '<bold>Can’t eat this meal?</bold> Skip the test, and contact us: tap the headset icon in your diary.',
    },
    sensor: {
      title: 'Is a sensor right for you?',
      who: '<bold>Don’t wear a sensor</bold> if your skin reacts to bandages. Ask your doctor first if you are pregnant or on dialysis, bleed easily or have a pacemaker.',
      medicine:
        '<bold>Never skip or change your medication</bold> because of the sensor or its readings. If you have diabetes, keep using your own meter.',
      scan: '<bold>Take the sensor off</bold> before an X-ray, CT scan or MRI scan.',
      instead: '<bold>Can’t wear a sensor?</bold> Contact us: tap the headset icon in your diary.',
    },
    blood: {
      title: 'Is the blood test safe for you?',
      who: '<bold>Ask your doctor first</bold> if you bleed easily or take a blood thinner. Don’t stop or change any medication unless your doctor tells you to.',
      faint: '<bold>Do you faint at the sight of blood?</bold> Sit down, and have someone with you.',
      needle:
        '<bold>There is a needle in your kit.</bold> Once you’ve used it, put it in a sharps container, never in the trash or the return box. Ask a pharmacy where to get a container, and how to dispose of it.',
    },
  },
} as const;

addTexts(testSafety, britishTestSafety);

type Texts = typeof testSafety;
declare module '../types' {
  interface EnglishTexts extends Texts {}
}
