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

/** Everything that begins with a search for food, within a stack of its own. */
export function SearchStackNavigator() {
  const { params } = useAppRoute<'SearchStack'>();
  // Whatever is shown in it later, the stack stays what it was opened for.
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
