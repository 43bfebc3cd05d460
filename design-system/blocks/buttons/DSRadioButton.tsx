import { memo } from 'react';
import { StyleSheet, View } from 'react-native';

import { DSColors } from '../tokens/colors';
import { DSBorderRadius, DSGrid } from '../tokens/spacing';

interface Props {
  isSelected: boolean;
  size: 'S' | 'L';
}

/** Only draws the circle of a radio button. The row around it handles presses. */
export const DSRadioButton = memo(function DSRadioButton({ isSelected, size }: Props) {
  const side = size === 'L' ? DSGrid[24] : DSGrid[16];
  return (
    <View style={[styles.circle, { width: side, height: side }]}>
      {isSelected ? <View style={[styles.dot, { width: side / 2, height: side / 2 }]} /> : null}
    </View>
  );
});

const styles = StyleSheet.create({
  circle: {
    alignItems: 'center',
    backgroundColor: DSColors.surfacePrimary,
    borderColor: DSColors.borderTertiary,
    borderRadius: DSBorderRadius[16],
    borderWidth: 1,
    justifyContent: 'center',
  },
  dot: { backgroundColor: DSColors.secondaryBrandDefault, borderRadius: DSBorderRadius[16] },
});
