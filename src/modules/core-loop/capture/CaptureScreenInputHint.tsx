import { DSBorderRadius, DSColors, DSGrid, DSText, Moving } from 'design-system';
import type { Motion } from 'design-system/motion/motion';
import { StyleSheet } from 'react-native';

import '~/translations/en/photo-capture';
import { t } from '~/translations/i18n';

export function CaptureScreenInputHint() {
  return (
    <Moving motion={fadeIn} style={styles.pill}>
      <DSText accessibilityRole="header" typography="p2Regular" color="textInverse" textAlign="center">
        {t('capture-screen.capture-input-hint')}
      </DSText>
    </Moving>
  );
}

const fadeIn: Motion = { opacity: [0, { to: 1, lasts: 300 }] };

const styles = StyleSheet.create({
  pill: {
    backgroundColor: DSColors.secondaryBrandDefault,
    borderRadius: DSBorderRadius.full,
    flexShrink: 1,
    paddingHorizontal: DSGrid[12],
    paddingVertical: DSGrid[8],
  },
});
