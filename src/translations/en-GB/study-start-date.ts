import type { studyStartDate } from '../en/study-start-date';
import type { BritishTexts } from '../types';

const limitTravel = { 'limit-travel': 'Limit travelling or being on the go' };

export const britishStudyStartDate: BritishTexts<typeof studyStartDate> = {
  'select-study-start-date': {
    'clear-testing': {
      'test-tips': limitTravel,
      'clearer-test-logging': { 'confirm-start-date-requirements': { 'day-of': limitTravel } },
    },
  },
};
