import { DSGrid, VerticalFlatList } from 'design-system';

import { Loaded } from '~/shared/lists/Loaded';
import { useOnFoodSelected } from '~/shared/search-stack/use-on-food-selected';
import type { RecentFood } from '~/store/slices/confirmable-quantity-modal';
import '~/translations/en/food-search';
import { t } from '~/translations/i18n';

import { useSearchTerm } from '../frame/use-search-term';
import { RecentListItem } from './RecentListItem';
import { RecentsEmptyState } from './RecentsEmptyState';
import { RecentsScreenFrame } from './RecentsScreenFrame';
import { selectSearchTermFilteredRecentIngredients, useRecentFoods } from './use-recent-foods';

const MOST_SHOWN = 200;

/** Lists the foods of the member's latest meals. */
export function RecentFoodsScreen() {
  const selectFood = useOnFoodSelected();
  const recentFoods = useRecentFoods();
  const term = useSearchTerm();
  const select = (food: RecentFood) => selectFood(food, 'recents');
  return (
    <RecentsScreenFrame kind="recent-foods" title={t('recent-foods-screen.title')}>
      <Loaded query={recentFoods}>
        {(foods) => (
          <VerticalFlatList
            data={selectSearchTermFilteredRecentIngredients(foods, term).slice(0, MOST_SHOWN)}
            keyExtractor={({ id }) => id}
            renderItem={({ item, index }) => (
              <RecentListItem item={item} index={index} onFoodSelected={select} recents_type="list" />
            )}
            keyboardDismissMode="on-drag"
            keyboardShouldPersistTaps="handled"
            contentContainerStyle={{ padding: DSGrid[16] }}
            ListEmptyComponent={<RecentsEmptyState itemType="foods" isSearchActive={term !== ''} />}
          />
        )}
      </Loaded>
    </RecentsScreenFrame>
  );
}
