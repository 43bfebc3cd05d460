import type { testJournal } from '../en/test-journal';
import type { BritishTexts } from '../types';

export const britishTestJournal: BritishTexts<typeof testJournal> = {
  'journal-empty-states': { simpler: { 'analysing-results': 'We’re analysing your results' } },
};
