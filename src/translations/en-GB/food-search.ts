import type { foodSearch } from '../en/food-search';
import type { BritishTexts } from '../types';

export const britishFoodSearch: BritishTexts<typeof foodSearch> = {
  favourites: {
    'card-label-foods': 'my favourite foods',
    'card-label-meals': 'my favourite recipes',
    'card-hint-foods': 'Opens my favourite foods screen',
    'card-hint-meals': 'Opens my favourite recipes screen',
    'add-label': 'Add to favourites',
    'remove-label': 'Remove from favourites',
  },
};
