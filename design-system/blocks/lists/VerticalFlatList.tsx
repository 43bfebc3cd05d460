import { AnimatedFlashList, type FlashListProps, type ListRenderItemInfo } from '@shopify/flash-list';
import { Fragment, memo, useCallback } from 'react';
import { StyleSheet } from 'react-native';

import { FadeIn } from '../../motion/FadeIn';
import { DSGrid } from '../tokens/spacing';
import { MoreBelow } from '../screen/FootFade';
import { ListCell } from './ListCell';

interface Props<Item> extends FlashListProps<Item> {
  /** Between columns, and below every item. */
  gap?: number;
  /**
   * If true, reuses the components of rows that have left the screen, which takes a third less time than
   * mounting new ones. Only for rows without a state of their own.
   */
  areRowsReused?: boolean;
}

/**
 * A list or grid whose items fade in one after another. It only renders the visible items and a few more. Takes the
 * properties of a `FlashList`, not of a `FlatList`.
 */
export const VerticalFlatList = memo(function VerticalFlatList<Item>({
  renderItem,
  keyExtractor,
  numColumns = 1,
  gap = DSGrid[16],
  areRowsReused = false,
  ...props
}: Props<Item>) {
  const renderSpacedItem = useCallback(
    (info: ListRenderItemInfo<Item>) => {
      const column = info.index % numColumns;
      // Gives all columns the same width, without space at the outer edges.
      const spacing = {
        marginBottom: gap,
        paddingLeft: (gap * column) / numColumns,
        paddingRight: (gap * (numColumns - column - 1)) / numColumns,
      };
      return (
        <FadeIn delayType="list-item" mountOrder={info.index + 1} style={[styles.cell, spacing]}>
          {/* The list reuses its cells. The key keeps an item from inheriting the state of the previous
              one. */}
          <Fragment key={areRowsReused ? undefined : (keyExtractor?.(info.item, info.index) ?? info.index)}>
            {renderItem?.(info)}
          </Fragment>
        </FadeIn>
      );
    },
    [renderItem, keyExtractor, numColumns, gap, areRowsReused],
  );

  return (
    <>
      <AnimatedFlashList
        {...props}
        keyExtractor={keyExtractor}
        numColumns={numColumns}
        renderItem={renderSpacedItem}
        CellRendererComponent={ListCell}
      />
      {props.scrollEnabled === false ? null : <MoreBelow />}
    </>
  );
}) as <Item>(props: Props<Item>) => React.ReactNode;

const styles = StyleSheet.create({
  cell: { flexGrow: 1 },
});
