import { DSBorderRadius, DSColors, DSIcon, DSImage } from 'design-system';
import { StyleSheet, View } from 'react-native';

import type { FoodItem } from './get-displayed-items';

export const FoodItemImage = ({ name, imageUrl }: FoodItem) =>
  imageUrl ? (
    <DSImage source={{ uri: imageUrl }} accessibilityLabel={name} style={styles.tile} />
  ) : (
    <View role="img" aria-label={name} style={[styles.tile, styles.unpictured]}>
      <DSIcon name="GlassFood" size="xl" color="textSecondary" />
    </View>
  );

const styles = StyleSheet.create({
  tile: { aspectRatio: 1, borderRadius: DSBorderRadius[12] },
  unpictured: { alignItems: 'center', backgroundColor: DSColors.surfaceQuinary, justifyContent: 'center' },
});
