import { DSBorderRadius, DSColors } from 'design-system';
import { Touchable, type TouchableProps } from 'design-system/base/Touchable';
import { StyleSheet, type StyleProp, type ViewStyle } from 'react-native';

interface Props extends Omit<TouchableProps, 'style'> {
  isSelected: boolean;
  style: StyleProp<ViewStyle>;
}

/** A row that the member can select. */
export function SelectableRow({ isSelected, style, ...props }: Props) {
  return (
    <Touchable
      {...props}
      accessibilityRole="button"
      aria-selected={isSelected}
      style={({ pressed }) => [
        styles.row,
        isSelected && styles.selected,
        pressed && (isSelected ? styles.pressedSelected : styles.pressed),
        style,
      ]}
    />
  );
}

const styles = StyleSheet.create({
  row: {
    alignItems: 'center',
    backgroundColor: DSColors.surfacePrimary,
    borderRadius: DSBorderRadius[8],
    flexDirection: 'row',
  },
  selected: { backgroundColor: DSColors.secondaryBrandDefault },
  pressed: { backgroundColor: DSColors.surfaceTertiary },
  pressedSelected: { backgroundColor: DSColors.secondaryBrandPressed },
});
