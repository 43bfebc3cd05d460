import { useState } from 'react';

import { foodBrowseScreensGroup } from '~/modules/food-browse/screens';
import { foodSearchScreensGroup } from '~/modules/food-search/screens';
import { mealLoggingScreensGroup } from '~/modules/meal-logging/screens';
import { recipeScreensGroup } from '~/modules/recipes/screens';
import { addFoodScreensGroup } from '~/modules/user-submitted-foods/screens';
import { SearchStack } from '~/shared/navigation/root-stack';
import { NestedScreen } from '~/shared/navigation/NestedScreen';
import { RightToLeftAnimation, ScreenWithinWindow } from '~/shared/navigation/transitions';
import { SearchStackContext, searchStackDefaultContext } from '~/shared/search-stack/search-stack-context';
import { useAppRoute } from '~/utils/navigation';

import { transitionListeners } from '../screen-transitions';

/** A stack of its own for the food search and the screens that it leads to. */
export function SearchStackNavigator() {
  const { params } = useAppRoute<'SearchStack'>();
  // Keeps the parameters with which the stack was opened, even if they change later.
  const [context] = useState(() => ({ ...searchStackDefaultContext, ...params }));
  return (
    <SearchStackContext value={context}>
      <SearchStack.Navigator
        screenListeners={transitionListeners}
        screenLayout={({ children }) => <NestedScreen>{children}</NestedScreen>}
        screenOptions={{
          headerShown: false,
          gestureEnabled: false,
          ...RightToLeftAnimation,
          ...ScreenWithinWindow,
        }}
      >
        {foodSearchScreensGroup(SearchStack)}
        {foodBrowseScreensGroup(SearchStack)}
        {recipeScreensGroup(SearchStack)}
        {mealLoggingScreensGroup(SearchStack)}
        {addFoodScreensGroup(SearchStack)}
      </SearchStack.Navigator>
    </SearchStackContext>
  );
}
