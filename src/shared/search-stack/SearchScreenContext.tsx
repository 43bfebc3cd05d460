import { createContext, memo, useMemo, useState, type ReactNode } from 'react';

import type { CustomRecipe } from '~/services/recipe-controller/types';
import '~/translations/en/search-screen';
import { t } from '~/translations/i18n';

/** The search screens, as analytics tell them apart. */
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

/** What makes a search screen out of the frame that all of them share. */
export interface SearchScreenSettings {
  searchScreenVariant: SearchScreenVariant;
  getHeaderTitle: () => string;
  onSearchClose: () => void;
  showBarcodeButton: boolean;
  onBarcodeButtonPressed: () => void;
  /** What the field says while no tab of results is open. */
  searchBarPlaceholder?: SearchTab | 'foods' | 'recent-meals' | 'recent-foods';
  /** On unless it says no. */
  autoFocusInput?: boolean;
  multilineSearchBar: boolean;
  showFoodsOnly: boolean;
  onCustomRecipeSelected: (recipe: CustomRecipe, source: string) => void;
  /** A recipe of the catalogue, by its id. Its row is busy until this has settled. */
  onReferenceRecipeSelected: (recipeId: string) => unknown;
  mealLoggingOptions:
    | { enabled: false }
    | { enabled: true; onCreateRecipeSelected: () => void; onImportRecipeSelected: () => void };
  loggingMethod?: LoggingMethodName;
  /** Without it there is no choice. */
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
  /** The same record for as long as it says the same. */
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
