import { addTexts } from '../tables';

const fastingInfo = {
  'fasting-info': {
    'mini-title': 'During your fast',
    title: 'Don’t eat or drink anything and avoid exercise',
    'title-until': 'Don’t eat or drink anything and avoid exercise until {{time}}',
    body: 'You can have plain still water, black coffee, black tea or herbal tea if you want. No need to track those in your diary.\n\nGentle walking is okay but avoid anything that significantly elevates your heart rate.',
    cta: 'Got it',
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
