import { britishGutTransitTime } from '../en-GB/log-gut-transit-time';
import { addTexts } from '../tables';

export const gutTransitTime = {
  'time-gut-transit-time': {
    'holding-task-title-preview': 'Time your gut transit',
    'step-1': 'Advance science with us',
    'title-1': 'Help us understand your gut transit time',
    'body-1':
      'If you ate the blue cookies, the dye shows how long food takes to pass through your gut.\n\nGut transit time is linked to the health of your microbiome.',
    'step-2': 'Over the next 14 days',
    'title-2': 'When you first see blue stool, log it in the app',
    'body-2':
      'Check your poop every time you go. At some point, it may look blue, green or bluish brown.\n\nIf so, note the time and tap <bold>Log</bold> in your diary.',
    'step-3': 'No blue stool?',
    'title-3': "If you don't see blue stool by day 14, tell us in the app",
    'body-3':
      'Tap <bold>Log</bold>, then <bold>No, I haven’t</bold>.\n\nMany people never see blue stool. You don’t need to eat the cookies again.',
    'cta-complete': 'Mark task as complete',
  },
  'log-gut-transit-time': {
    'your-gut-transit-time': 'Your gut transit time',
    log: 'Log',
    'more-info': 'More info',
    'step-1': 'Log your gut transit time',
    'title-1': 'Did you see any blue coloured stool?',
    'body-1': 'It’s fine if you didn’t. If you did, telling us when will help our gut research.',
    'no-i-havent': "No, I haven't",
    'yes-i-have': 'Yes, I have',
    'first-see-blue': 'When did you first see blue stool?',
    'cta-complete': 'Complete',
    'edit-task-option-2-update': 'Update test time',
    'completed-title': 'Your gut transit time is {{time}}',
    'before-cookies':
      'The time you logged is before you ate your blue cookies. Correct it to see your gut transit time.',
    'keep-looking-step-1': 'Keep looking until day 14',
    'keep-looking-title-1': 'You may not see it at all, but keep looking out for it',
    'keep-looking-body-1':
      'Many people never see blue stool.\n\nEven that helps our research: it shows how much people’s guts vary.',
    'cta-keep-looking': 'Ok, I will keep looking',
  },
} as const;

addTexts(gutTransitTime, britishGutTransitTime);

type Texts = typeof gutTransitTime;
declare module '../types' {
  interface EnglishTexts extends Texts {}
}
