import type { foodSearch } from '../en/food-search';
import type { BritishTexts } from '../types';

export const britishFoodSearch: BritishTexts<typeof foodSearch> = {
  favourites: { 'add-label': 'Add to favourites', 'remove-label': 'Remove from favourites' },
};
