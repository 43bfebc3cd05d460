import { DSBorderRadius, DSColors, DSGrid, DSIcon } from 'design-system';
import { StyleSheet, View } from 'react-native';

/** A placeholder for a missing picture. `size` is its width and height in points. */
export const IngredientListItemImagePlaceholder = ({ size = DSGrid[40] }: { size?: number }) => (
  <View style={[styles.box, { height: size, width: size }]}>
    <DSIcon name="GlassFood" size="m" color="textSecondary" />
  </View>
);

const styles = StyleSheet.create({
  box: {
    alignItems: 'center',
    backgroundColor: DSColors.surfaceSecondary,
    borderRadius: DSBorderRadius[8],
    justifyContent: 'center',
  },
});
