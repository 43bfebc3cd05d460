import { DSGrid, VerticalFlatList } from 'design-system';

import { useOnFoodSelected } from '~/shared/search-stack/use-on-food-selected';
import type { RecentFood } from '~/store/slices/confirmable-quantity-modal';
import '~/translations/en/food-search';
import { t } from '~/translations/i18n';

import { ListMissing } from '../frame/ListMissing';
import { useSearchTerm } from '../frame/use-search-term';
import { RecentListItem } from './RecentListItem';
import { RecentsEmptyState } from './RecentsEmptyState';
import { RecentsScreenFrame } from './RecentsScreenFrame';
import { selectSearchTermFilteredRecentIngredients, useRecentFoods } from './use-recent-foods';

const MOST_SHOWN = 200;

/** All foods that the member ate lately. */
export function RecentFoodsScreen() {
  const selectFood = useOnFoodSelected();
  const { recentFoods, isMissing, isLoading, tryAgain } = useRecentFoods();
  const term = useSearchTerm();
  const shown = selectSearchTermFilteredRecentIngredients(recentFoods, term).slice(0, MOST_SHOWN);
  const select = (food: RecentFood) => selectFood(food, 'recents');
  return (
    <RecentsScreenFrame kind="recent-foods" title={t('recent-foods-screen.title')}>
      <VerticalFlatList
        data={shown}
        keyExtractor={({ id }) => id}
        renderItem={({ item, index }) => (
          <RecentListItem item={item} index={index} onFoodSelected={select} recents_type="list" />
        )}
        keyboardDismissMode="on-drag"
        keyboardShouldPersistTaps="handled"
        contentContainerStyle={{ padding: DSGrid[16] }}
        ListEmptyComponent={
          isMissing ? (
            <ListMissing isLoading={isLoading} onTryAgain={tryAgain} />
          ) : (
            <RecentsEmptyState itemType="foods" isSearchActive={term !== ''} />
          )
        }
      />
    </RecentsScreenFrame>
  );
}
