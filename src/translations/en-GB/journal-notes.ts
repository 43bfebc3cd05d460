import type { journalNotes } from '../en/journal-notes';
import type { BritishTexts } from '../types';

export const britishJournalNotes: BritishTexts<typeof journalNotes> = {
  'journal-kiv-plenta': { body: 'Plenta+ added 5g of biome friendly fibre to your day.' },
};
