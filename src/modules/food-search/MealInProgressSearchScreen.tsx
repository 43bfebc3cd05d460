import { useMemo } from 'react';

import { SearchScreenProvider, type SearchScreenSettings } from '~/shared/search-stack/SearchScreenContext';
import { useNavigateToAddMealAndAddRecipe } from '~/shared/search-stack/use-navigate-to-add-meal-and-add-recipe';
import { onConfirmableDismissed } from '~/store/slices/confirmable-quantity-modal';
import { onServingSwapReset, rawMealLoggingMealType, selectServingToSwap } from '~/store/slices/meal-logging';
import { useAppDispatch, useAppSelector } from '~/store/store';
import '~/translations/en/add-meal';
import { translateDynamicKey } from '~/translations/i18n';
import { useAppNavigation, useAppRoute } from '~/utils/navigation';

import { SearchScreenComponent } from './frame/SearchScreenComponent';
import { useAddFoundRecipe } from './use-add-found-recipe';
import { useNavigateToBarcodeScan } from './use-navigate-to-barcode-scan';
import { useNewRecipeOptions } from './use-new-recipe-options';

/** Searches for something to add to the current meal, or for a food that replaces one of its foods. */
export function MealInProgressSearchScreen() {
  const dispatch = useAppDispatch();
  const navigation = useAppNavigation();
  const { autoFocusInput = false } = useAppRoute<'MealInProgressSearchScreen'>().params ?? {};
  const mealType = useAppSelector(rawMealLoggingMealType)?.toLowerCase() ?? 'snack';
  const swappedFood = useAppSelector(selectServingToSwap)?.food.name;
  const isSwap = useAppSelector(({ mealLogging: { editableInfo } }) =>
    Boolean(editableInfo?.swapServingId ?? editableInfo?.swapUnmatchedServingId),
  );
  const scanBarcode = useNavigateToBarcodeScan();
  const mealLoggingOptions = useNewRecipeOptions();
  const addRecipe = useNavigateToAddMealAndAddRecipe();
  const addFoundRecipe = useAddFoundRecipe();

  const settings = useMemo<SearchScreenSettings>(
    () => ({
      searchScreenVariant: 'MealInProgressSearchScreen',
      getHeaderTitle: () => translateDynamicKey(`add-meal-screen.search-meal-title.${mealType}`),
      autoFocusInput,
      multilineSearchBar: true,
      searchBarPlaceholder: isSwap ? 'foods' : 'all',
      showBarcodeButton: true,
      showFoodsOnly: isSwap,
      mealLoggingOptions,
      onBarcodeButtonPressed: scanBarcode,
      onSearchClose() {
        if (isSwap) {
          dispatch(onServingSwapReset());
          dispatch(onConfirmableDismissed());
        }
        navigation.goBack();
      },
      onCustomRecipeSelected: (recipe, source) => addRecipe({ recipe, source, isNewRecipe: false }),
      onReferenceRecipeSelected: addFoundRecipe,
    }),
    [
      dispatch,
      navigation,
      autoFocusInput,
      mealType,
      isSwap,
      scanBarcode,
      mealLoggingOptions,
      addRecipe,
      addFoundRecipe,
    ],
  );
  return (
    <SearchScreenProvider navigationProps={settings}>
      <SearchScreenComponent searchSuggestion={swappedFood} />
    </SearchScreenProvider>
  );
}
