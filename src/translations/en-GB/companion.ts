import type { companion } from '../en/companion';
import type { BritishTexts } from '../types';

export const britishCompanion: BritishTexts<typeof companion> = {
  companion: {
    'recipe-recommendations': {
      fibre: { title: 'High-fibre recipes for you', 'recipe-subtitle': '{{count}}g of fibre/serving' },
    },
  },
};
