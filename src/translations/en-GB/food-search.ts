import type { foodSearch } from '../en/food-search';
import type { BritishTexts } from '../types';

export const britishFoodSearch: BritishTexts<typeof foodSearch> = {
  favourites: {
    'card-label-foods': 'my favourite foods',
    'card-label-meals': 'my favourite recipes',
    'card-hint-foods': 'Opens your favourite foods',
    'card-hint-meals': 'Opens your favourite recipes',
    'add-label': 'Add to favourites',
    'remove-label': 'Remove from favourites',
  },
};
