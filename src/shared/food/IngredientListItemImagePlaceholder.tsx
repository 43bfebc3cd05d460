import { DSBorderRadius, DSColors, DSGrid, DSIcon } from 'design-system';
import { StyleSheet, View } from 'react-native';

/** As large as the picture that is missing. */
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
