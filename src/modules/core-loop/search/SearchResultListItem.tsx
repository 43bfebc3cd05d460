import { DSBorderRadius, DSGrid, DSImage, DSText } from 'design-system';
import { memo } from 'react';
import { StyleSheet } from 'react-native';

import type { Edible } from '~/services/edibles-search/types';
import { IngredientListItemImagePlaceholder } from '~/shared/food/IngredientListItemImagePlaceholder';
import { FreemiumListItem } from '~/shared/freemium-list/FreemiumListItem';
import { Score } from '~/shared/scores/Score';

interface Props {
  item: Edible;
  index: number;
  isFirst: boolean;
  isLast: boolean;
  onSelect: (item: Edible, index: number) => void;
}

export const SearchResultListItem = memo(function SearchResultListItem({
  item,
  index,
  isFirst,
  isLast,
  onSelect,
}: Props) {
  return (
    <FreemiumListItem
      variant="searchResult"
      isFirst={isFirst}
      isLast={isLast}
      left={
        item.photoUrl ? (
          <DSImage source={{ uri: item.photoUrl }} style={styles.photo} />
        ) : (
          <IngredientListItemImagePlaceholder size={DSGrid[56]} />
        )
      }
      middle={
        <DSText typography="p2Regular" style={styles.title}>
          {item.title.trim()}
        </DSText>
      }
      right={<Score score={item.score} />}
      onPress={() => onSelect(item, index)}
    />
  );
});

const styles = StyleSheet.create({
  photo: { borderRadius: DSBorderRadius[8], height: DSGrid[56], width: DSGrid[56] },
  title: { flex: 1 },
});
