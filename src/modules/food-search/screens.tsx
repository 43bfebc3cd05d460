import type { SearchCategory } from '~/domain/meal/edibles-filters';
import { lazyScreen } from '~/shared/navigation/lazy-screen';
import type { ScreensGroup, SearchScreensGroup } from '~/shared/navigation/root-stack';
import { ModalFromBottomAnimation } from '~/shared/navigation/transitions';
import type { EdiblesSearchParams } from '~/shared/search-stack/use-navigate-to-edibles-search';

import type { RecentMealsOption } from './recents/use-recent-meals-option';

declare module '~/utils/navigation' {
  interface SearchRoutes {
    RecipeSearchScreen: undefined;
    FoodSearchScreen: { autoFocusInput?: boolean } | undefined;
    FoodAndRecipeSearchScreen: undefined;
    MealInProgressSearchScreen: { autoFocusInput?: boolean } | undefined;
    StartMealSearchScreen: undefined;
    MyFavouriteFoods: undefined;
    MyRecipes: undefined;
    RecentMeals: { initialFilterOption?: RecentMealsOption } | undefined;
    RecentFoods: undefined;
  }
  interface AppRoutes {
    EdiblesSearch: EdiblesSearchParams;
    EdiblesSearchFilters: { selectedCategory: SearchCategory };
  }
}

const FoodSearchScreen = lazyScreen(async () => (await import('./FoodSearchScreen')).FoodSearchScreen);
const StartMealSearchScreen = lazyScreen(
  async () => (await import('./StartMealSearchScreen')).StartMealSearchScreen,
);
const MealInProgressSearchScreen = lazyScreen(
  async () => (await import('./MealInProgressSearchScreen')).MealInProgressSearchScreen,
);
const RecipeSearchScreen = lazyScreen(async () => (await import('./RecipeSearchScreen')).RecipeSearchScreen);
const MyFavouriteFoodsScreen = lazyScreen(
  async () => (await import('./favourites/MyFavouriteFoodsScreen')).MyFavouriteFoodsScreen,
);
const MyRecipesScreen = lazyScreen(
  async () => (await import('./favourites/MyRecipesScreen')).MyRecipesScreen,
);
const RecentMealsScreen = lazyScreen(
  async () => (await import('./recents/RecentMealsScreen')).RecentMealsScreen,
);
const RecentFoodsScreen = lazyScreen(
  async () => (await import('./recents/RecentFoodsScreen')).RecentFoodsScreen,
);

const FoodAndRecipeSearchScreen = lazyScreen(
  async () => (await import('./plain/FoodAndRecipeSearchScreen')).FoodAndRecipeSearchScreen,
);
const EdiblesSearchScreen = lazyScreen(
  async () => (await import('./edibles/EdiblesSearchScreen')).EdiblesSearchScreen,
);
const EdiblesSearchFiltersScreen = lazyScreen(
  async () => (await import('./edibles/EdiblesSearchFiltersScreen')).EdiblesSearchFiltersScreen,
);

/** Screens of the search stack. */
export const foodSearchScreensGroup: SearchScreensGroup = (stack) => (
  <stack.Group>
    <stack.Screen name="RecipeSearchScreen" component={RecipeSearchScreen} />
    <stack.Screen name="FoodSearchScreen" component={FoodSearchScreen} />
    <stack.Screen name="MealInProgressSearchScreen" component={MealInProgressSearchScreen} />
    <stack.Screen name="StartMealSearchScreen" component={StartMealSearchScreen} />
    <stack.Screen name="MyFavouriteFoods" component={MyFavouriteFoodsScreen} />
    <stack.Screen name="MyRecipes" component={MyRecipesScreen} />
    <stack.Screen name="RecentMeals" component={RecentMealsScreen} />
    <stack.Screen name="RecentFoods" component={RecentFoodsScreen} />
    <stack.Screen name="FoodAndRecipeSearchScreen" component={FoodAndRecipeSearchScreen} />
  </stack.Group>
);

export const ediblesSearchScreensGroup: ScreensGroup = (stack) => (
  <stack.Group>
    <stack.Screen name="EdiblesSearch" component={EdiblesSearchScreen} />
    <stack.Screen
      name="EdiblesSearchFilters"
      component={EdiblesSearchFiltersScreen}
      options={ModalFromBottomAnimation}
    />
  </stack.Group>
);
