import { useMemo } from 'react';

import { SearchScreenProvider, type SearchScreenSettings } from '~/shared/search-stack/SearchScreenContext';
import { prepareRecipeToView } from '~/store/slices/recipe-edit';
import { setSearchTerm } from '~/store/slices/search';
import { useAppDispatch } from '~/store/store';
import '~/translations/en/food-search';
import { t } from '~/translations/i18n';
import { useSearchNavigation, useAppRoute } from '~/utils/navigation';

import { SearchScreenComponent } from './frame/SearchScreenComponent';
import { useNavigateToBarcodeScan } from './use-navigate-to-barcode-scan';
import { useNewRecipeOptions } from './use-new-recipe-options';

/** Searches for foods and recipes, and opens their details. */
export function FoodSearchScreen() {
  const dispatch = useAppDispatch();
  const navigation = useSearchNavigation();
  const { autoFocusInput } = useAppRoute<'FoodSearchScreen'>().params ?? {};
  const scanBarcode = useNavigateToBarcodeScan();
  const mealLoggingOptions = useNewRecipeOptions();

  const settings = useMemo<SearchScreenSettings>(
    () => ({
      searchScreenVariant: 'FoodSearchScreen',
      getHeaderTitle: () => t('food-search-screen.title'),
      searchBarPlaceholder: 'all',
      multilineSearchBar: true,
      showBarcodeButton: true,
      showFoodsOnly: false,
      autoFocusInput,
      mealLoggingOptions,
      onBarcodeButtonPressed: scanBarcode,
      onSearchClose() {
        dispatch(setSearchTerm(''));
        navigation.goBack();
      },
      onCustomRecipeSelected(recipe, source) {
        dispatch(prepareRecipeToView(recipe));
        navigation.push('UpdatedCustomRecipe', { recipeId: recipe.id, source });
      },
      onReferenceRecipeSelected: (recipeId) =>
        navigation.navigate('RecipeDetails', { recipeId, source: 'browse' }),
    }),
    [dispatch, navigation, autoFocusInput, scanBarcode, mealLoggingOptions],
  );
  return (
    <SearchScreenProvider navigationProps={settings}>
      <SearchScreenComponent />
    </SearchScreenProvider>
  );
}
