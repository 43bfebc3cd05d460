import { DSGrid } from 'design-system';
import { memo, use } from 'react';
import { View } from 'react-native';

import { analyticsService } from '~/analytics/classic/analytics-service';
import { SearchScreenContext } from '~/shared/search-stack/SearchScreenContext';
import { useOnFoodSelected } from '~/shared/search-stack/use-on-food-selected';
import { onRecentFoodSelected, type RecentFood } from '~/store/slices/confirmable-quantity-modal';
import { rawSearchId } from '~/store/slices/search';
import { useAppDispatch, useAppSelector } from '~/store/store';
import '~/translations/en/search-screen';
import { t } from '~/translations/i18n';

import { RecentsList } from '../recents/RecentsList';
import { FoodSearchContext } from './FoodSearchContext';
import { SearchResultsSectionHeader } from './SearchResultsSectionHeader';

interface Props {
  foods: readonly RecentFood[];
  searchTerm: string;
}

/** Recently eaten foods that match the search. They are listed above all other results. */
export const RecentsSection = memo(function RecentsSection({ foods, searchTerm }: Props) {
  const dispatch = useAppDispatch();
  const { searchScreenVariant } = use(SearchScreenContext);
  const { onSearchCompleted } = use(FoodSearchContext);
  const search_id = useAppSelector(rawSearchId);
  const selectFood = useOnFoodSelected();
  if (foods.length === 0) return null;

  const select = (food: RecentFood, index: number) => {
    // The quantity sheet starts with the amount that the member last ate.
    dispatch(onRecentFoodSelected(food));
    analyticsService.track({
      type: 'search_result_selected',
      query: searchTerm,
      item: 'food',
      item_id: food.id,
      search_id,
      index,
      search_screen_variant: searchScreenVariant,
    });
    onSearchCompleted();
    selectFood(food, 'recents');
  };
  return (
    <View style={{ marginBottom: DSGrid[16] }}>
      <SearchResultsSectionHeader text={t('search-screen.previously-logged-title')} />
      <RecentsList foods={foods} searchTerm={searchTerm} onFoodSelected={select} />
    </View>
  );
});
