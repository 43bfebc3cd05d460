import { addTexts } from '../tables';

const fastingInfo = {
  'fasting-info': {
    'modal-mini-title': 'Are you sure?',
    'modal-title': 'You should remain fasted until {{time}}',
    'modal-body':
      'Eating food during this time will impact the accuracy of your results. You may have plain water, black coffee or black tea, without logging them in your diary.',
    'modal-cta-1': 'Add a meal',
    'modal-cta-2': 'Keep fasting',
  },
} as const;

addTexts(fastingInfo);

type Texts = typeof fastingInfo;
declare module '../types' {
  interface EnglishTexts extends Texts {}
}
