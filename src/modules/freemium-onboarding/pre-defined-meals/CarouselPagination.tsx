import { DSColors, DSGrid, DSRow } from 'design-system';
import { StyleSheet, View } from 'react-native';

interface Props {
  numOfElements: number;
  activeIndex: number;
}

/** A dot for each picture of a carousel. */
export function CarouselPagination({ numOfElements, activeIndex }: Props) {
  return (
    <DSRow style={styles.dots}>
      {Array.from({ length: numOfElements }, (_, index) => (
        <View key={`dot-${index}`} style={[styles.dot, index === activeIndex && styles.active]} />
      ))}
    </DSRow>
  );
}

const styles = StyleSheet.create({
  active: { backgroundColor: DSColors.secondaryBrandDefault },
  dot: { backgroundColor: DSColors.surfaceQuaternary, borderRadius: 12, height: DSGrid[4], width: 24 },
  dots: { gap: DSGrid[8], justifyContent: 'center' },
});
