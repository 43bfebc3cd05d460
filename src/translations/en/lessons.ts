import { addTexts } from '../tables';

const lessons = {
  lessons: {
    'submit-error-title': 'Lessons error',
    'submit-error-dismiss': 'Okay',
    'submit-again': 'Try again',
  },
} as const;

addTexts(lessons);

type Texts = typeof lessons;
declare module '../types' {
  interface EnglishTexts extends Texts {}
}
