import { OPENS_ONCE_IN_MS, useFirstPress } from 'design-system/base/use-first-press';
import { memo } from 'react';

import { analyticsService } from '~/analytics/classic/analytics-service';
import { photoUrls } from '~/domain/meal/meal-pictures';
import { foodScoreApi } from '~/services/monolith/food-scores';
import { SearchFoodListItem } from '~/shared/favourites/SearchFoodListItem';
import type { RecentFood } from '~/store/slices/confirmable-quantity-modal';

import { getSubtitleFromRecent } from './relative-timing';

interface Props {
  item: RecentFood;
  index: number;
  onFoodSelected: (food: RecentFood, index: number) => void;
  recents_type: 'list' | 'search';
  searchTerm?: string;
}

/** A recently eaten food. Shows its score only if that is already loaded: the row doesn't request it. */
export const RecentListItem = memo(function RecentListItem({
  item,
  index,
  onFoodSelected,
  recents_type,
  searchTerm,
}: Props) {
  const { data, isUninitialized, isLoading } = foodScoreApi.endpoints.scoreFoodById.useQueryState({
    food_id: item.id,
  });
  const press = useFirstPress(() => {
    analyticsService.track({ type: 'recents_food_item_tapped', index, recents_type });
    onFoodSelected(item, index);
  }, OPENS_ONCE_IN_MS);
  const loadingStatus = isLoading ? 'loading' : 'present';
  return (
    <SearchFoodListItem
      name={item.name}
      imageUrl={photoUrls(item)}
      score={data?.score}
      scoreStatus={isUninitialized ? 'pre-loading' : loadingStatus}
      scoreConfidence={item.food_confidence}
      searchTerm={searchTerm}
      subName={getSubtitleFromRecent(item)}
      onPress={press}
    />
  );
});
