import type { recipeBrowse } from '../en/recipe-browse';
import type { BritishTexts } from '../types';

export const britishRecipeBrowse: BritishTexts<typeof recipeBrowse> = {
  'recipe-browse': {
    'meal-category': { SIDES_APPETIZERS: 'Sides & appetisers' },
    'nutrition-tag': { HIGH_FIBRE: 'High-fibre' },
  },
};
