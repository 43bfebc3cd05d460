import { DSBorderRadius, DSColors, DSGrid } from 'design-system';
import { StyleSheet, View } from 'react-native';

/** Four bold, rounded corners in the middle of the camera's picture. */
export function Viewfinder() {
  return (
    <View style={styles.layer}>
      <View style={styles.frame}>
        <View style={[styles.corner, styles.top, styles.left, { borderTopLeftRadius: RADIUS }]} />
        <View style={[styles.corner, styles.top, styles.right, { borderTopRightRadius: RADIUS }]} />
        <View style={[styles.corner, styles.bottom, styles.left, { borderBottomLeftRadius: RADIUS }]} />
        <View style={[styles.corner, styles.bottom, styles.right, { borderBottomRightRadius: RADIUS }]} />
      </View>
    </View>
  );
}

const RADIUS = DSBorderRadius[16];
const LINE = 5;

const styles = StyleSheet.create({
  layer: {
    ...StyleSheet.absoluteFill,
    alignItems: 'center',
    justifyContent: 'center',
    pointerEvents: 'none',
  },
  frame: { aspectRatio: 1.3, width: '80%' },
  corner: {
    borderColor: DSColors.surfacePrimary,
    height: DSGrid[40],
    position: 'absolute',
    width: DSGrid[40],
  },
  top: { borderTopWidth: LINE, top: 0 },
  bottom: { borderBottomWidth: LINE, bottom: 0 },
  left: { borderLeftWidth: LINE, left: 0 },
  right: { borderRightWidth: LINE, right: 0 },
});
