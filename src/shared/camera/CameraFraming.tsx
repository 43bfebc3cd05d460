import { DSColors, DSGrid } from 'design-system';
import { StyleSheet, View } from 'react-native';

/** Four corners that show where the food should be. */
export const CameraFraming = () => (
  <View style={styles.frame}>
    <View style={[styles.corner, styles.top, styles.left, { borderTopWidth: 2, borderLeftWidth: 2 }]} />
    <View style={[styles.corner, styles.top, styles.right, { borderTopWidth: 2, borderRightWidth: 2 }]} />
    <View style={[styles.corner, styles.bottom, styles.left, { borderBottomWidth: 2, borderLeftWidth: 2 }]} />
    <View
      style={[styles.corner, styles.bottom, styles.right, { borderBottomWidth: 2, borderRightWidth: 2 }]}
    />
  </View>
);

const styles = StyleSheet.create({
  frame: { flex: 1, margin: DSGrid[8] },
  corner: {
    borderColor: DSColors.borderWhite,
    height: DSGrid[16],
    position: 'absolute',
    width: DSGrid[16],
  },
  top: { top: DSGrid[16] },
  bottom: { bottom: 0 },
  left: { left: DSGrid[16] },
  right: { right: DSGrid[16] },
});
