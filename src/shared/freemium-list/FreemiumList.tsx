import { DSGrid } from 'design-system';
import { MoreBelow } from 'design-system/blocks/screen/FootFade';
import type { ScrollHandler } from 'design-system/blocks/screen/scroll-offset';
import { useDeferredValue, useState, type ReactElement } from 'react';
import { Animated, FlatList, StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { FreemiumListVariant, LIST_MARGIN, listVariantStyles } from './list-styles';
import { MovingRow } from './MovingRow';

// The type of the animated list isn't generic, so it is cast to that of `FlatList`.
const ScrollingList = Animated.createAnimatedComponent(FlatList) as unknown as typeof FlatList;

interface Props<Item> {
  items: readonly Item[];
  variant?: FreemiumListVariant;
  renderItem: (
    info: { item: Item; index: number },
    hasFooter: boolean,
    marginHorizontal: number,
  ) => ReactElement;
  keyExtractor: (item: Item) => string;
  header?: ReactElement;
  footer?: ReactElement;
  /**
   * If set, the list scrolls by itself and only renders rows near the visible ones. Otherwise, the screen
   * around it scrolls.
   */
  scrollHandler?: ScrollHandler;
  /** Only called if `scrollHandler` is set. */
  onEndReached?: () => void;
}

/** A rounded group of white rows. */
export function FreemiumList<Item>({
  items,
  variant = FreemiumListVariant.Default,
  renderItem,
  keyExtractor,
  header,
  footer,
  scrollHandler,
  onEndReached,
}: Props<Item>) {
  const { bottom } = useSafeAreaInsets();
  const [shownAt] = useState(Date.now);
  // Rows only slide when the number of items changes, not when the whole list moves.
  const isCountNew = useDeferredValue(items.length) !== items.length;
  const renderRow = (info: { item: Item; index: number }) => (
    <MovingRow key={keyExtractor(info.item)} index={info.index} listShownAt={shownAt} isSliding={isCountNew}>
      {renderItem(info, Boolean(footer), LIST_MARGIN)}
    </MovingRow>
  );
  const footerBlock = footer ? (
    <View style={[styles.footer, items.length > 0 ? styles.footerOfRows : styles.footerAlone]}>{footer}</View>
  ) : null;

  if (!scrollHandler) {
    return (
      <View>
        {header}
        <View style={listVariantStyles[variant]}>
          {items.map((item, index) => renderRow({ item, index }))}
          {footerBlock}
        </View>
      </View>
    );
  }
  return (
    <>
      <ScrollingList
        data={items}
        renderItem={renderRow}
        keyExtractor={keyExtractor}
        contentContainerStyle={[listVariantStyles[variant], { paddingBottom: Math.max(bottom, DSGrid[24]) }]}
        ListHeaderComponent={header}
        ListFooterComponent={footerBlock}
        onScroll={scrollHandler}
        scrollEventThrottle={16}
        onEndReached={onEndReached}
        onEndReachedThreshold={0.2}
        showsVerticalScrollIndicator={false}
        keyboardShouldPersistTaps="handled"
      />
      <MoreBelow />
    </>
  );
}

const styles = StyleSheet.create({
  footer: { marginHorizontal: LIST_MARGIN, overflow: 'hidden' },
  footerAlone: { borderRadius: DSGrid[8] },
  footerOfRows: { borderBottomLeftRadius: 24, borderBottomRightRadius: 24, borderRadius: DSGrid[4] },
});
