import { useFocusEffect } from '@react-navigation/native';
import { DSBorderRadius, DSColors, DSIcon, Touchable } from 'design-system';
import { useCallback } from 'react';
import { Animated, StyleSheet } from 'react-native';

import { prefersReducedMotion } from '~/platform/reduced-motion/prefers-reduced-motion';
import '~/translations/en/freemium-home';
import { t } from '~/translations/i18n';

import { useLogButtonAnimation } from './use-log-button-animation';

interface Props {
  onPress: () => void;
  isAnimated?: boolean;
}

/** The round button that opens the camera. If `isAnimated` is true, it pulses. */
export function LogButton({ onPress, isAnimated = false }: Props) {
  const { animatedStyles, startAnimation, stopAnimation } = useLogButtonAnimation();

  useFocusEffect(
    useCallback(() => {
      if (!isAnimated || prefersReducedMotion()) return;
      startAnimation();
      return stopAnimation;
    }, [isAnimated, startAnimation, stopAnimation]),
  );

  return (
    <Animated.View style={isAnimated ? animatedStyles : undefined}>
      <Touchable
        accessibilityRole="button"
        accessibilityLabel={t('freemium-home-screen.log-button.accessibility-label')}
        accessibilityHint={t('freemium-home-screen.log-button.accessibility-hint')}
        testID="log-button"
        style={({ pressed }) => [styles.circle, pressed && styles.pressed]}
        onPress={onPress}
      >
        <DSIcon name="Plus" size="xl" />
      </Touchable>
    </Animated.View>
  );
}

const styles = StyleSheet.create({
  circle: {
    alignItems: 'center',
    backgroundColor: DSColors.primaryBrandDefault,
    borderRadius: DSBorderRadius.full,
    height: 64,
    justifyContent: 'center',
    width: 64,
  },
  pressed: { backgroundColor: DSColors.primaryBrandPressed },
});
