import { createContext, memo, useMemo, useState, type ReactNode } from 'react';

import type { CustomRecipe } from '~/services/recipe-controller/types';
import '~/translations/en/search-screen';
import { t } from '~/translations/i18n';

/** Names of the search screens, for analytics. */
export type SearchScreenVariant =
  | 'FoodSearchScreen'
  | 'StartMealSearchScreen'
  | 'MealInProgressSearchScreen'
  | 'RecipeSearchScreen'
  | 'FoodAndRecipeSearchScreen'
  | 'SearchMyFavouriteFoods'
  | 'SearchMyRecipes'
  | 'SearchRecentMeals'
  | 'SearchRecentFoods';

export type SearchTab = 'all' | 'my-foods' | 'my-recipes';

export type LoggingMethodName = 'textSearch' | 'photoLogging';

/** Settings in which the search screens differ. All of them share the same frame. */
export interface SearchScreenSettings {
  searchScreenVariant: SearchScreenVariant;
  getHeaderTitle: () => string;
  onSearchClose: () => void;
  showBarcodeButton: boolean;
  onBarcodeButtonPressed: () => void;
  /** Decides the placeholder of the field while no tab of results is open. */
  searchBarPlaceholder?: SearchTab | 'foods' | 'recent-meals' | 'recent-foods';
  /** Default: true. */
  autoFocusInput?: boolean;
  multilineSearchBar: boolean;
  showFoodsOnly: boolean;
  onCustomRecipeSelected: (recipe: CustomRecipe, source: string) => void;
  /**
   * Called with the id of a recipe from the catalogue. If this returns a promise, the recipe's row is busy
   * until it settles.
   */
  onReferenceRecipeSelected: (recipeId: string) => unknown;
  mealLoggingOptions:
    | { enabled: false }
    | { enabled: true; onCreateRecipeSelected: () => void; onImportRecipeSelected: () => void };
  loggingMethod?: LoggingMethodName;
  /** If missing, the member can't choose the logging method. */
  setLoggingMethod?: (method: LoggingMethodName) => void;
}

interface SearchScreenContextValue extends SearchScreenSettings {
  currentTab?: SearchTab;
  setCurrentTab: (tab: SearchTab | undefined) => void;
}

const doNothing = () => undefined;

export const defaultSearchScreenContextValue: SearchScreenContextValue = {
  searchScreenVariant: 'FoodSearchScreen',
  getHeaderTitle: () => t('search-screen.title'),
  onSearchClose: doNothing,
  showBarcodeButton: true,
  onBarcodeButtonPressed: doNothing,
  multilineSearchBar: false,
  showFoodsOnly: false,
  onCustomRecipeSelected: doNothing,
  onReferenceRecipeSelected: doNothing,
  mealLoggingOptions: { enabled: false },
  setCurrentTab: doNothing,
};

export const SearchScreenContext = createContext(defaultSearchScreenContextValue);

interface Props {
  /** Memoize this object. Otherwise, everything that uses the context re-renders. */
  navigationProps: SearchScreenSettings;
  children: ReactNode;
}

export const SearchScreenProvider = memo(function SearchScreenProvider({ navigationProps, children }: Props) {
  const [currentTab, setCurrentTab] = useState<SearchTab>();
  const value = useMemo(
    () => ({ ...navigationProps, currentTab, setCurrentTab }),
    [navigationProps, currentTab],
  );
  return <SearchScreenContext value={value}>{children}</SearchScreenContext>;
});
