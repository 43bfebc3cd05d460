import { DSGrid } from 'design-system';
import { View } from 'react-native';

import type { RecentFood } from '~/store/slices/confirmable-quantity-modal';

import { RecentListItem } from './RecentListItem';
import { usePrefetchScores } from './use-prefetch-scores';

interface Props {
  foods: readonly RecentFood[];
  onFoodSelected: (food: RecentFood, index: number) => void;
  /** Highlighted in the names. */
  searchTerm?: string;
}

/** Lists recently eaten foods and loads their scores. */
export function RecentsList({ foods, onFoodSelected, searchTerm }: Props) {
  usePrefetchScores(foods);
  return (
    <View style={{ gap: DSGrid[16] }}>
      {foods.map((food, index) => (
        <RecentListItem
          key={food.id}
          item={food}
          index={index}
          onFoodSelected={onFoodSelected}
          recents_type={searchTerm === undefined ? 'list' : 'search'}
          searchTerm={searchTerm}
        />
      ))}
    </View>
  );
}
