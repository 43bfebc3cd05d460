import { DSBorderRadius, DSColors, DSGrid, DSIcon } from 'design-system';
import { StyleSheet, View } from 'react-native';

export const IngredientListItemImagePlaceholder = () => (
  <View style={styles.box}>
    <DSIcon name="GlassFood" size="m" color="textSecondary" />
  </View>
);

const styles = StyleSheet.create({
  box: {
    alignItems: 'center',
    backgroundColor: DSColors.surfaceSecondary,
    borderRadius: DSBorderRadius[8],
    height: DSGrid[40],
    justifyContent: 'center',
    width: DSGrid[40],
  },
});
