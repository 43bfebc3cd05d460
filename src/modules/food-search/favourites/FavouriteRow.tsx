import { DSColors, DSDefaultScreenHorizontalPadding, DSGrid } from 'design-system';
import { SwipeableRow } from 'design-system/blocks/lists/SwipeableRow';
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

interface Props {
  /** Without one there is nothing to uncover. */
  heart?: ReactNode;
  children: ReactNode;
}

/** A row of something that the member loves; a swipe to the left uncovers its heart. */
export function FavouriteRow({ heart, children }: Props) {
  const row = <View style={styles.row}>{children}</View>;
  return heart ? <SwipeableRow uncovered={{ view: heart, width: DSGrid[80] }}>{row}</SwipeableRow> : row;
}

const styles = StyleSheet.create({
  row: { backgroundColor: DSColors.surfacePrimary, paddingHorizontal: DSDefaultScreenHorizontalPadding },
});
