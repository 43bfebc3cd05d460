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
   * Draws a row for another item where one has left the window, which costs a third less than a new one. Only for rows
   * that keep nothing of the item before.
   */
  areRowsReused?: boolean;
}

/**
 * A list, or a grid, whose items appear one after another. It draws what is in view and a little more, so
 * it needs to be told no number of rows or screens.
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
      // All columns are of one width, and nothing stands at the outer edges.
      const spacing = {
        marginBottom: gap,
        paddingLeft: (gap * column) / numColumns,
        paddingRight: (gap * (numColumns - column - 1)) / numColumns,
      };
      return (
        <FadeIn delayType="list-item" mountOrder={info.index + 1} style={[styles.cell, spacing]}>
          {/* The list uses its cells again. The key keeps an item from taking over what another one was like. */}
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
