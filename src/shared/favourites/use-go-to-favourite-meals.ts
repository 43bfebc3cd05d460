import { useCallback } from 'react';

import { useAppNavigation } from '~/utils/navigation';

export function useGoToFavouriteMeals() {
  const navigation = useAppNavigation();
  const goToFavouriteMeals = useCallback(
    () => navigation.navigate('SearchStack', { screen: 'MyRecipes', flow: 'my-favourites' }),
    [navigation],
  );
  return { goToFavouriteMeals };
}
