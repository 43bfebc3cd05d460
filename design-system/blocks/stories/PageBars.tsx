import { Fragment, type ReactNode } from 'react';
import { StyleSheet, type StyleProp, type ViewStyle } from 'react-native';

import { DSRow } from '../../base/DSRow';
import { DSGrid } from '../tokens/spacing';

interface Props {
  currentIndex: number;
  numberOfElements: number;
  renderBar: (isViewed: boolean) => ReactNode;
  style?: StyleProp<ViewStyle>;
}

/** A row with a bar for each page. `isViewed` is true up to the current page. */
export const PageBars = ({ currentIndex, numberOfElements, renderBar, style }: Props) => (
  <DSRow
    accessible
    accessibilityRole="image"
    accessibilityLabel={`Page ${currentIndex + 1} of ${numberOfElements}`}
    style={[styles.bars, style]}
  >
    {Array.from({ length: numberOfElements }, (_, index) => (
      <Fragment key={index}>{renderBar(index <= currentIndex)}</Fragment>
    ))}
  </DSRow>
);

const styles = StyleSheet.create({ bars: { gap: DSGrid[4] } });
