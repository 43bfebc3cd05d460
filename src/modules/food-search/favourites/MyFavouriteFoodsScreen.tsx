import { DSScreen } from 'design-system';
import { useMemo } from 'react';

import {
  defaultSearchScreenContextValue,
  SearchScreenProvider,
  type SearchScreenSettings,
} from '~/shared/search-stack/SearchScreenContext';
import { useOnFoodSelected } from '~/shared/search-stack/use-on-food-selected';
import '~/translations/en/food-search';
import { t } from '~/translations/i18n';
import { useAppNavigation } from '~/utils/navigation';

import { SearchScreenHeader } from '../frame/SearchScreenHeader';
import { useSearchTerm } from '../frame/use-search-term';
import { FavouriteFoodsList } from './FavouriteFoodsList';

export function MyFavouriteFoodsScreen() {
  const navigation = useAppNavigation();
  const selectFood = useOnFoodSelected();
  const searchTerm = useSearchTerm();

  const settings = useMemo<SearchScreenSettings>(
    () => ({
      ...defaultSearchScreenContextValue,
      searchScreenVariant: 'SearchMyFavouriteFoods',
      getHeaderTitle: () => t('favourites.title-foods'),
      searchBarPlaceholder: 'my-foods',
      showBarcodeButton: false,
      autoFocusInput: false,
      onSearchClose: () => navigation.goBack(),
    }),
    [navigation],
  );
  return (
    <SearchScreenProvider navigationProps={settings}>
      <DSScreen
        scrollDisabled
        horizontalPadding={false}
        keyboardAvoidingBehavior="height"
        stickyHeader={<SearchScreenHeader />}
      >
        <FavouriteFoodsList searchTerm={searchTerm} onPress={(food) => selectFood(food, 'favourites')} />
      </DSScreen>
    </SearchScreenProvider>
  );
}
