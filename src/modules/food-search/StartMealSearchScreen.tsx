import { useCallback, useMemo, useState } from 'react';

import {
  SearchScreenProvider,
  type LoggingMethodName,
  type SearchScreenSettings,
} from '~/shared/search-stack/SearchScreenContext';
import { useNavigateToAddMealAndAddRecipe } from '~/shared/search-stack/use-navigate-to-add-meal-and-add-recipe';
import { onResetDishQuantityState } from '~/store/slices/confirmable-quantity-modal';
import { resetMealLogging } from '~/store/slices/meal-logging';
import { setSearchTerm } from '~/store/slices/search';
import { useAppDispatch } from '~/store/store';
import '~/translations/en/food-search';
import { t } from '~/translations/i18n';
import { useAppNavigation } from '~/utils/navigation';

import { SearchScreenComponent } from './frame/SearchScreenComponent';
import { useAddFoundRecipe } from './use-add-found-recipe';
import { useNavigateToBarcodeScan } from './use-navigate-to-barcode-scan';
import { useNewRecipeOptions } from './use-new-recipe-options';

/** Starts a meal, with a photo or a search. */
export function StartMealSearchScreen() {
  const dispatch = useAppDispatch();
  const navigation = useAppNavigation();
  const [loggingMethod, setLoggingMethod] = useState<LoggingMethodName>('photoLogging');
  const scanBarcode = useNavigateToBarcodeScan();
  const newRecipes = useNewRecipeOptions();
  // Clears the search before another screen opens, so that the member doesn't come back to old results.
  const endSearch = useCallback(() => void dispatch(setSearchTerm('')), [dispatch]);
  const addRecipe = useNavigateToAddMealAndAddRecipe();
  const addFoundRecipe = useAddFoundRecipe(endSearch);

  const settings = useMemo<SearchScreenSettings>(
    () => ({
      searchScreenVariant: 'StartMealSearchScreen',
      getHeaderTitle: () => t('start-meal-search-screen.title'),
      autoFocusInput: true,
      multilineSearchBar: true,
      searchBarPlaceholder: 'all',
      showBarcodeButton: true,
      showFoodsOnly: false,
      loggingMethod,
      setLoggingMethod,
      mealLoggingOptions: {
        enabled: true,
        onCreateRecipeSelected() {
          endSearch();
          newRecipes.onCreateRecipeSelected();
        },
        onImportRecipeSelected() {
          endSearch();
          newRecipes.onImportRecipeSelected();
        },
      },
      onBarcodeButtonPressed: scanBarcode,
      onSearchClose() {
        dispatch(resetMealLogging());
        dispatch(onResetDishQuantityState());
        endSearch();
        navigation.goBack();
      },
      onCustomRecipeSelected(recipe) {
        endSearch();
        addRecipe({ recipe, source: 'my_recipe', isNewRecipe: false });
      },
      onReferenceRecipeSelected: addFoundRecipe,
    }),
    [dispatch, navigation, loggingMethod, scanBarcode, newRecipes, endSearch, addRecipe, addFoundRecipe],
  );
  return (
    <SearchScreenProvider navigationProps={settings}>
      <SearchScreenComponent />
    </SearchScreenProvider>
  );
}
