import type { testSurveys } from '../en/test-surveys';
import type { BritishTexts } from '../types';

export const britishTestSurveys: BritishTexts<typeof testSurveys> = {
  'describe-diet-task': {
    description: 'We’ll use your answers to give you personalised food advice when your results are ready.',
  },
};
