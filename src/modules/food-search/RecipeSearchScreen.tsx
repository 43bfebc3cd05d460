import { use, useMemo } from 'react';

import { SearchStackContext } from '~/shared/search-stack/search-stack-context';
import {
  defaultSearchScreenContextValue,
  SearchScreenProvider,
  type SearchScreenSettings,
} from '~/shared/search-stack/SearchScreenContext';
import '~/translations/en/create-recipes';
import { t } from '~/translations/i18n';
import { useAppNavigation } from '~/utils/navigation';

import { SearchScreenComponent } from './frame/SearchScreenComponent';
import { useNavigateToBarcodeScan } from './use-navigate-to-barcode-scan';

/** Searches for an ingredient of the recipe that the member is editing. */
export function RecipeSearchScreen() {
  const navigation = useAppNavigation();
  const scanBarcode = useNavigateToBarcodeScan();
  const { textServingToReplace: line } = use(SearchStackContext);

  const settings = useMemo<SearchScreenSettings>(
    () => ({
      ...defaultSearchScreenContextValue,
      searchScreenVariant: 'RecipeSearchScreen',
      getHeaderTitle: () => t('create-recipes.search-header.title'),
      showFoodsOnly: true,
      onBarcodeButtonPressed: scanBarcode,
      onSearchClose: () => navigation.goBack(),
    }),
    [navigation, scanBarcode],
  );
  return (
    <SearchScreenProvider navigationProps={settings}>
      <SearchScreenComponent searchSuggestion={line?.food?.name ?? line?.food_name ?? line?.original_text} />
    </SearchScreenProvider>
  );
}
