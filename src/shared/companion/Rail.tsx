import { DSText, Touchable } from 'design-system';
import { useEffect, useRef, useState, type ReactElement } from 'react';
import { FlatList, StyleSheet, View, type ViewToken } from 'react-native';

import '~/translations/en/companion';
import { t } from '~/translations/i18n';

import {
  COMPANION_HORIZONTAL_PADDING_TOKEN,
  COMPANION_RAIL_ITEM_GAP,
  companionListItemDimensions,
  slowCardListProps,
} from './layout';

interface Props<Item extends { id: string }> {
  items: readonly Item[];
  renderItem: (item: Item, place: number) => ReactElement;
  /**
   * Called by the button at the end of the rail, which opens the full list. Without it, there is no button.
   */
  onViewAll?: () => void;
  /** Called with the items in view, from left to right, whenever they change. */
  onItemsViewed: (inView: { item: Item; place: number }[]) => void;
}

/** A horizontal list of items that reaches the edges of the screen. */
export function Rail<Item extends { id: string }>({
  items,
  renderItem,
  onViewAll,
  onItemsViewed,
}: Props<Item>) {
  return (
    <FlatList
      horizontal
      data={items}
      keyExtractor={({ id }) => id}
      renderItem={({ item, index }) => (
        <View style={index < items.length - 1 && styles.spaced}>{renderItem(item, index)}</View>
      )}
      {...slowCardListProps}
      ListFooterComponent={
        onViewAll && items.length > 0 ? (
          <Touchable accessibilityRole="button" onPress={onViewAll} style={styles.viewAll}>
            <DSText typography="p2Light">{t('companion.view-all')}</DSText>
          </Touchable>
        ) : null
      }
      viewabilityConfig={IN_VIEW}
      onViewableItemsChanged={useReportOfView(onItemsViewed)}
      showsHorizontalScrollIndicator={false}
      snapToInterval={companionListItemDimensions.width + COMPANION_RAIL_ITEM_GAP}
      decelerationRate="fast"
      style={styles.rail}
      contentContainerStyle={styles.content}
    />
  );
}

const IN_VIEW = { itemVisiblePercentThreshold: 50 };

/**
 * Returns a function that always stays the same, and calls the latest `onItemsViewed`. Lists don't support a
 * change of `onViewableItemsChanged`.
 */
function useReportOfView<Item extends { id: string }>(onItemsViewed: Props<Item>['onItemsViewed']) {
  const latest = useRef(onItemsViewed);
  useEffect(() => {
    latest.current = onItemsViewed;
  });
  const [report] = useState(() => ({ viewableItems }: { viewableItems: ViewToken<Item>[] }) => {
    const inView = viewableItems.map(({ item, index }) => ({ item, place: index ?? 0 }));
    latest.current(inView);
  });
  return report;
}

const styles = StyleSheet.create({
  rail: { marginHorizontal: -COMPANION_HORIZONTAL_PADDING_TOKEN },
  content: { paddingHorizontal: COMPANION_HORIZONTAL_PADDING_TOKEN },
  spaced: { marginRight: COMPANION_RAIL_ITEM_GAP },
  viewAll: {
    alignItems: 'center',
    flex: 1,
    justifyContent: 'center',
    marginLeft: COMPANION_RAIL_ITEM_GAP,
    width: 96,
  },
});
