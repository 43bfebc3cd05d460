import { StyleSheet, View } from 'react-native';

import { DSIcon, type IconSize } from '../icon/DSIcon';
import { DSColors } from '../tokens/colors';
import { DSBorderRadius } from '../tokens/spacing';

/** A round placeholder for a food without a picture. */
export function FoodImagePlaceholder({ size = 'm' }: { size?: IconSize }) {
  return (
    <View style={styles.disc}>
      <DSIcon name="GlassFood" size={size} color="textQuaternary" />
    </View>
  );
}

const styles = StyleSheet.create({
  disc: {
    alignItems: 'center',
    backgroundColor: DSColors.surfaceSecondary,
    borderRadius: DSBorderRadius.full,
    height: '100%',
    justifyContent: 'center',
    width: '100%',
  },
});
