import { addTexts } from '../tables';

const studyStartDate = {
  'select-study-start-date': {
    'completed-task-title': 'Your tests start {{date}}',
    'completed-task-title-no-date': "You've picked a start date",
  },
} as const;

addTexts(studyStartDate);

type Texts = typeof studyStartDate;
declare module '../types' {
  interface EnglishTexts extends Texts {}
}
