import { DSColors, SquareWithCorners } from 'design-system';
import { StyleSheet, View } from 'react-native';

/** A frame in the middle of the camera's picture. */
export function Viewfinder() {
  return (
    <View style={styles.layer}>
      <SquareWithCorners color={DSColors.surfacePrimary} style={styles.frame} />
    </View>
  );
}

const styles = StyleSheet.create({
  layer: {
    ...StyleSheet.absoluteFill,
    alignItems: 'center',
    justifyContent: 'center',
    pointerEvents: 'none',
  },
  frame: { aspectRatio: 1.3, maxWidth: 400, width: '80%' },
});
