import { DSColors, DSDefaultScreenHorizontalPadding, DSGrid } from 'design-system';
import { SwipeableRow } from 'design-system/blocks/lists/SwipeableRow';
import { useDeferredValue, type ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

interface Props {
  itemId: string;
  /** Uncovered by a swipe to the left. Without it, the row can't be swiped. */
  heart?: ReactNode;
  children: ReactNode;
}

/** The row of a favourite. A swipe to the left uncovers its heart. */
export function FavouriteRow({ itemId, heart, children }: Props) {
  // Renders the hidden heart after the visible part of the row, so that long lists scroll smoothly.
  const drawnHeart = useDeferredValue(heart, null);
  const row = <View style={styles.row}>{children}</View>;
  if (!heart) return row;
  return (
    <SwipeableRow itemId={itemId} swipeContent={{ view: drawnHeart, width: DSGrid[80] }}>
      {row}
    </SwipeableRow>
  );
}

const styles = StyleSheet.create({
  row: { backgroundColor: DSColors.surfacePrimary, paddingHorizontal: DSDefaultScreenHorizontalPadding },
});
