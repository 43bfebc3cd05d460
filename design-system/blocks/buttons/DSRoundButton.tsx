import { StyleSheet, type AccessibilityRole } from 'react-native';

import { DSIcon, type IconName } from '../icon/DSIcon';
import { DSColors, type ColorRole } from '../tokens/colors';
import { DSGrid } from '../tokens/spacing';
import { touchSlopOf } from '../../base/touch-slop';
import { Touchable } from '../../base/Touchable';

export const buttonSizesMap = {
  s: { containerSize: DSGrid[24], iconSize: 'xs' },
  m: { containerSize: DSGrid[32], iconSize: 's' },
  l: { containerSize: DSGrid[40], iconSize: 'm' },
  xl: { containerSize: DSGrid[48], iconSize: 'm' },
  xxl: { containerSize: DSGrid[56], iconSize: 'xl' },
} as const;

interface VariantStyle {
  backgroundColor?: ColorRole;
  pressedBackgroundColor?: ColorRole;
  iconColor: ColorRole;
  borderColor?: ColorRole;
  pressedBorderColor?: ColorRole;
}

export const buttonStylesMap: Record<
  'primary' | 'secondary' | 'tertiary' | 'quaternary' | 'quinary',
  VariantStyle
> = {
  primary: {
    backgroundColor: 'primaryBrandDefault',
    pressedBackgroundColor: 'primaryBrandPressed',
    iconColor: 'secondaryBrandDefault',
  },
  secondary: {
    backgroundColor: 'secondaryBrandDefault',
    pressedBackgroundColor: 'secondaryBrandPressed',
    iconColor: 'surfacePrimary',
  },
  tertiary: {
    iconColor: 'borderQuaternary',
    borderColor: 'borderSecondary',
    pressedBorderColor: 'borderTertiary',
  },
  quaternary: {
    backgroundColor: 'surfacePrimary',
    pressedBackgroundColor: 'surfaceTertiary',
    iconColor: 'textPrimary',
  },
  quinary: {
    backgroundColor: 'surfaceQuinary',
    pressedBackgroundColor: 'surfaceTertiary',
    iconColor: 'textPrimary',
  },
};

export interface DSRoundButtonProps {
  variant: keyof typeof buttonStylesMap;
  size: keyof typeof buttonSizesMap;
  iconName: IconName;
  onPress?: () => void;
  isDisabled?: boolean;
  borderType?: 'round' | 'square';
  /** Set this to false if the control around the button does the same. */
  accessible?: boolean;
  accessibilityRole?: AccessibilityRole;
  'aria-checked'?: boolean;
  accessibilityLabel?: string;
  accessibilityHint?: string;
  testID?: string;
}

/** A button with only an icon. Screen readers need its `accessibilityLabel`. */
export function DSRoundButton({
  variant,
  size,
  iconName,
  onPress,
  isDisabled = false,
  borderType = 'round',
  accessible = true,
  accessibilityRole = 'button',
  'aria-checked': isChecked,
  accessibilityLabel,
  accessibilityHint,
  testID,
}: DSRoundButtonProps) {
  const { containerSize, iconSize } = buttonSizesMap[size];
  const colors = buttonStylesMap[variant];

  const containerStyle = (isPressed: boolean) => {
    const fill = isPressed ? colors.pressedBackgroundColor : colors.backgroundColor;
    const border = isPressed ? colors.pressedBorderColor : colors.borderColor;
    return {
      width: containerSize,
      height: containerSize,
      borderRadius: borderType === 'square' ? DSGrid[8] : containerSize / 2,
      backgroundColor: fill && DSColors[fill],
      ...(border && { borderColor: DSColors[border], borderWidth: isPressed ? 2 : 1 }),
    };
  };

  return (
    <Touchable
      accessible={accessible}
      accessibilityRole={accessibilityRole}
      aria-checked={isChecked}
      accessibilityLabel={accessibilityLabel}
      accessibilityHint={accessibilityHint}
      disabled={isDisabled}
      hitSlop={touchSlopOf(containerSize)}
      onPress={onPress && (() => onPress())}
      testID={testID}
      style={({ pressed }) => [styles.container, containerStyle(pressed), isDisabled && styles.disabled]}
    >
      <DSIcon name={iconName} size={iconSize} color={colors.iconColor} />
    </Touchable>
  );
}

const styles = StyleSheet.create({
  container: { alignItems: 'center', flexShrink: 0, justifyContent: 'center' },
  disabled: { opacity: 0.45 },
});
