import type { microbiomeRetest } from '../en/microbiome-retest';
import type { BritishTexts } from '../types';

export const britishMicrobiomeRetest: BritishTexts<typeof microbiomeRetest> = {
  'microbiome-retest': {
    'setup-task': {
      'test-day': {
        title: 'Collect & post your poo sample',
        body: 'On the fourth day, you’ll collect a poo sample and send it to our lab.\n\nIf you can’t go that day, collect it the next day.',
      },
      'test-day-with-research-blood': {
        body: 'On the fourth day, you’ll collect a poo sample and send it to our lab.\n\nIf you can’t go that day, collect it the next day.\n\nYou’ll also collect a few drops of blood before breakfast for the Nightingale research blood test.',
      },
    },
  },
};
