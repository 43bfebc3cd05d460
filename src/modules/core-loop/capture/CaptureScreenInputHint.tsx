import { DSBorderRadius, DSColors, DSGrid, DSText } from 'design-system';
import { useNativeDriver } from 'design-system/motion/timings';
import { useEffect, useState } from 'react';
import { Animated, Easing, StyleSheet } from 'react-native';

import { t } from '~/translations/i18n';

export function CaptureScreenInputHint() {
  const [opacity] = useState(() => new Animated.Value(0));
  useEffect(() => {
    Animated.timing(opacity, { toValue: 1, duration: 300, easing: Easing.ease, useNativeDriver }).start();
  }, [opacity]);

  return (
    <Animated.View style={[styles.pill, { opacity }]}>
      <DSText typography="p2Regular" color="textInverse" textAlign="center">
        {t('capture-screen.capture-input-hint')}
      </DSText>
    </Animated.View>
  );
}

const styles = StyleSheet.create({
  pill: {
    backgroundColor: DSColors.secondaryBrandDefault,
    borderRadius: DSBorderRadius.full,
    flexShrink: 1,
    paddingHorizontal: DSGrid[16],
    paddingVertical: DSGrid[8],
  },
});
