import { DSColors, DSDefaultScreenHorizontalPadding, DSGrid } from 'design-system';
import { SwipeableRow } from 'design-system/blocks/lists/SwipeableRow';
import { useDeferredValue, type ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

interface Props {
  itemId: string;
  /** Without one there is nothing to uncover. */
  heart?: ReactNode;
  children: ReactNode;
}

/** A row of something that the member loves; a swipe to the left uncovers its heart. */
export function FavouriteRow({ itemId, heart, children }: Props) {
  // In a long list that is scrolled, what is in view is drawn before what a swipe uncovers.
  const drawnHeart = useDeferredValue(heart, null);
  const row = <View style={styles.row}>{children}</View>;
  if (!heart) return row;
  return (
    <SwipeableRow itemId={itemId} uncovered={{ view: drawnHeart, width: DSGrid[80] }}>
      {row}
    </SwipeableRow>
  );
}

const styles = StyleSheet.create({
  row: { backgroundColor: DSColors.surfacePrimary, paddingHorizontal: DSDefaultScreenHorizontalPadding },
});
