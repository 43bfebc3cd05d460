import type { dietAssessment } from '../en/diet-assessment';
import type { BritishTexts } from '../types';

export const britishDietAssessment: BritishTexts<typeof dietAssessment> = {
  'diet-assessment': {
    'diet-assessment-add-to-favourites-hint': {
      body: 'Swipe your high-scoring meals or foods to add them to your favourites and save time logging them next time.',
    },
  },
};
