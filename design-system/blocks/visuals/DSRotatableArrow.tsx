import { Animated, Easing, StyleSheet } from 'react-native';

import { useGlide } from '../../motion/use-glide';
import { buttonSizesMap } from '../buttons/DSRoundButton';
import { DSIcon } from '../icon/DSIcon';
import { DSColors, type ColorRole } from '../tokens/colors';

const TURN_MS = 300;

export const rotatableArrowSizesMap = buttonSizesMap;

export const rotatableStylesMap = {
  primary: { backgroundColor: 'primaryBrandDefault', iconColor: 'secondaryBrandDefault' },
  secondary: { backgroundColor: 'surfacePrimary', iconColor: 'textPrimary' },
  tertiary: { backgroundColor: 'surfaceSecondary', iconColor: 'textPrimary' },
  quaternary: { backgroundColor: 'transparent', iconColor: 'textPrimary' },
} as const satisfies Record<string, { backgroundColor: ColorRole; iconColor: ColorRole }>;

interface Props {
  variant: keyof typeof rotatableStylesMap;
  size: keyof typeof rotatableArrowSizesMap;
  isOpen: boolean;
}

/**
 * An arrow that points down, or up if `isOpen` is true. It isn't a button: the row around it handles presses.
 */
export function DSRotatableArrow({ variant, size, isOpen }: Props) {
  const { containerSize, iconSize } = rotatableArrowSizesMap[size];
  const { backgroundColor, iconColor } = rotatableStylesMap[variant];
  const halfTurns = useGlide(isOpen ? 1 : 0, { from: 0, duration: TURN_MS, easing: Easing.linear });
  const rotate = halfTurns.interpolate({ inputRange: [0, 1], outputRange: ['0deg', '180deg'] });
  return (
    <Animated.View
      style={[
        styles.badge,
        {
          width: containerSize,
          height: containerSize,
          borderRadius: containerSize / 2,
          backgroundColor: DSColors[backgroundColor],
          transform: [{ rotate }],
        },
      ]}
    >
      <DSIcon name="ArrowDownSmallCentreAligned" size={iconSize} color={iconColor} />
    </Animated.View>
  );
}

const styles = StyleSheet.create({
  badge: { alignItems: 'center', flexShrink: 0, justifyContent: 'center' },
});
