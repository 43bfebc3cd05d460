import type { SearchCategory } from '~/domain/meal/edibles-filters';
import { placeholderScreens } from '~/shared/navigation/placeholder-screens';
import type { ScreensGroup } from '~/shared/navigation/root-stack';
import { ModalFromBottomAnimation } from '~/shared/navigation/transitions';
import type { EdiblesSearchParams } from '~/shared/search-stack/use-navigate-to-edibles-search';

declare module '~/utils/navigation' {
  interface AppRoutes {
    RecipeSearchScreen: undefined;
    FoodSearchScreen: { autoFocusInput?: boolean } | undefined;
    FoodAndRecipeSearchScreen: undefined;
    MealInProgressSearchScreen: { autoFocusInput?: boolean } | undefined;
    StartMealSearchScreen: undefined;
    MyFavouriteFoods: undefined;
    MyRecipes: undefined;
    RecentMeals: { initialFilterOption?: string } | undefined;
    RecentFoods: undefined;
    EdiblesSearch: EdiblesSearchParams;
    EdiblesSearchFilters: { selectedCategory: SearchCategory };
  }
}

/** Within the search stack. */
export const foodSearchScreensGroup: ScreensGroup = (stack) => (
  <stack.Group>
    {placeholderScreens(stack, [
      'RecipeSearchScreen',
      'FoodSearchScreen',
      'FoodAndRecipeSearchScreen',
      'MealInProgressSearchScreen',
      'StartMealSearchScreen',
      'MyFavouriteFoods',
      'MyRecipes',
      'RecentMeals',
      'RecentFoods',
    ])}
  </stack.Group>
);

export const ediblesSearchScreensGroup: ScreensGroup = (stack) => (
  <stack.Group>
    {placeholderScreens(stack, ['EdiblesSearch'])}
    {placeholderScreens(stack, ['EdiblesSearchFilters'], ModalFromBottomAnimation)}
  </stack.Group>
);
