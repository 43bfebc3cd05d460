import type { recipeBrowse } from '../en/recipe-browse';
import type { BritishTexts } from '../types';

export const britishRecipeBrowse: BritishTexts<typeof recipeBrowse> = {
  'recipe-browse': { 'nutrition-tag': { HIGH_FIBRE: 'High-fibre' } },
};
