import { DSGrid, DSIcon, DSText, Touchable } from 'design-system';
import type { ComponentProps } from 'react';
import { StyleSheet, type StyleProp, type ViewStyle } from 'react-native';

interface Props {
  textLabel: string;
  iconName?: ComponentProps<typeof DSIcon>['name'];
  onPress: () => void;
  style?: StyleProp<ViewStyle>;
}

/** An action in the developer menu. */
export function DrawerRow({ textLabel, iconName = 'Test', onPress, style }: Props) {
  return (
    <Touchable accessibilityRole="button" hitSlop={DSGrid[8]} onPress={onPress} style={[styles.row, style]}>
      <DSIcon name={iconName} size="m" color="textPrimary" />
      <DSText typography="p2Light" accessibilityRole="none" style={styles.label}>
        {textLabel}
      </DSText>
    </Touchable>
  );
}

const styles = StyleSheet.create({
  row: { alignItems: 'center', flexDirection: 'row', gap: DSGrid[16], minHeight: DSGrid[24] },
  label: { flexShrink: 1 },
});
