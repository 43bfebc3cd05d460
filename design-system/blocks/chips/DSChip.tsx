import type { ReactNode } from 'react';
import { StyleSheet, View, type AccessibilityRole } from 'react-native';

import { DSIcon, type IconName } from '../icon/DSIcon';
import { DSRow } from '../../base/DSRow';
import { DSText } from '../text/DSText';
import { useMeasureScale } from '../text/use-measure-scale';
import { DSColors, type ColorRole } from '../tokens/colors';
import { DSGrid } from '../tokens/spacing';
import { DSTypography } from '../tokens/typography';
import { OptionalTouchable } from '../utils/OptionalTouchable';
import { touchSlopOf } from '../../base/touch-slop';

export const chipStylesMapBySize = {
  M: { size: 32, padding: { vertical: 6, horizontal: 12 }, font: 'p3Regular', iconSize: 's' },
  L: { size: 40, padding: { vertical: 8, horizontal: 16 }, font: 'p2Regular', iconSize: 'm' },
  XL: { size: 48, padding: { vertical: 12, horizontal: 20 }, font: 'p2Regular', iconSize: 'm' },
  XXL: { size: 56, padding: { vertical: 16, horizontal: 24 }, font: 'p2Regular', iconSize: 'm' },
} as const;

export interface DSChipProps {
  size: keyof typeof chipStylesMapBySize;
  text?: string;
  leftIconName?: IconName;
  leftComponent?: ReactNode;
  rightIconName?: IconName;
  rightComponent?: ReactNode;
  /** Makes the chip a circle, unless `isFullWidth` is true. A text of one character does the same. */
  iconName?: IconName;
  unselectedColor?: ColorRole;
  isSelected?: boolean;
  isDisabled?: boolean;
  onPress?: () => void;
  isFullWidth?: boolean;
  accessibilityRole?: AccessibilityRole;
  accessibilityLabel?: string;
  accessibilityHint?: string;
}

/** A pill that can be selected. Without `onPress` it only shows its state. */
export function DSChip({
  size,
  text,
  leftIconName,
  leftComponent,
  rightIconName,
  rightComponent,
  iconName,
  unselectedColor = 'surfacePrimary',
  isSelected,
  isDisabled = false,
  onPress,
  isFullWidth = false,
  ...accessibilityProps
}: DSChipProps) {
  const { size: diameter, padding, font, iconSize } = chipStylesMapBySize[size];
  const side = diameter * useMeasureScale();
  const isSingleCharacter = text?.length === 1 && !leftIconName && !rightIconName;
  const isCircle = !isFullWidth && Boolean(iconName || isSingleCharacter);

  const [fill, color]: [ColorRole, ColorRole] = isDisabled
    ? ['surfacePrimary', 'textTertiary']
    : isSelected
      ? ['secondaryBrandDefault', 'textInverse']
      : [unselectedColor, 'textPrimary'];

  const style = [
    styles.chip,
    // Half the height of a chip with one line. With a larger radius, longer texts would run into the corners.
    { backgroundColor: DSColors[fill], borderRadius: side / 2 },
    isCircle
      ? { width: side, height: side }
      : { paddingVertical: padding.vertical, paddingHorizontal: padding.horizontal },
    isFullWidth && styles.fullWidth,
  ];
  const iconOf = (name: IconName) => <DSIcon name={name} size={iconSize} color={color} />;
  const left = leftIconName ? iconOf(leftIconName) : leftComponent;
  const right = rightIconName ? iconOf(rightIconName) : rightComponent;
  return (
    <OptionalTouchable
      {...accessibilityProps}
      aria-selected={isSelected}
      isDisabled={isDisabled}
      hitSlop={touchSlopOf(2 * padding.vertical + DSTypography[font].lineHeight)}
      onPress={onPress}
      style={style}
      pressedStyle={styles.pressed}
    >
      {left ? <View style={styles.left}>{left}</View> : null}
      {text ? (
        <DSRow style={isFullWidth ? styles.wideText : styles.text}>
          <DSText typography={font} color={color} shouldVerticalAlignCenter style={styles.text}>
            {text}
          </DSText>
        </DSRow>
      ) : null}
      {iconName ? iconOf(iconName) : null}
      {right ? <View style={styles.right}>{right}</View> : null}
    </OptionalTouchable>
  );
}

const styles = StyleSheet.create({
  chip: {
    alignItems: 'center',
    alignSelf: 'flex-start',
    flexDirection: 'row',
    justifyContent: 'center',
    maxWidth: '100%',
  },
  fullWidth: { alignSelf: 'stretch' },
  pressed: { opacity: 0.6 },
  left: { marginRight: DSGrid[6] },
  text: { flexShrink: 1 },
  wideText: { flexGrow: 1, flexShrink: 1 },
  right: { marginLeft: DSGrid[6] },
});
