import { useOnFoodSelected } from '~/shared/search-stack/use-on-food-selected';

import { FavouriteFoodsList } from '../favourites/FavouriteFoodsList';
import { useSearchTerm } from '../frame/use-search-term';

/** The search tab with the member's favourite foods. */
export function FavouritesTabs() {
  const selectFood = useOnFoodSelected();
  return (
    <FavouriteFoodsList searchTerm={useSearchTerm()} onPress={(food) => selectFood(food, 'favourites')} />
  );
}
