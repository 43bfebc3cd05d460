import type { eatablesSearch } from '../en/eatables-search';
import type { BritishTexts } from '../types';

export const britishEatablesSearch: BritishTexts<typeof eatablesSearch> = {
  'eatables-search': {
    'nutrition-filter': { HIGH_FIBRE: 'High-fibre' },
    'meal-type-filter': { SIDES_APPETIZERS: 'Sides & appetisers' },
  },
};
