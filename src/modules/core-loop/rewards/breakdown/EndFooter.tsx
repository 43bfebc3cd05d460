import { DSButton, DSColors, DSGrid, Moving } from 'design-system';
import { ScreenFoot } from 'design-system/blocks/screen/ScreenFoot';
import type { Motion } from 'design-system/motion/motion';
import { StyleSheet } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import '~/translations/en/rewards';
import { t } from '~/translations/i18n';

const slideIn: Motion = { translateY: [100, { to: 0, lasts: 300, curve: [0.15, 0, 0.15, 1] }] };

export function EndFooter({ onPressContinue }: { onPressContinue: () => void }) {
  const { bottom } = useSafeAreaInsets();
  return (
    <ScreenFoot style={styles.place}>
      <Moving motion={slideIn} style={[styles.footer, { paddingBottom: Math.max(bottom, DSGrid[16]) }]}>
        <DSButton
          variant="primary"
          size="xl"
          text={t('rewards-breakdown-screen.continue')}
          onPress={onPressContinue}
        />
      </Moving>
    </ScreenFoot>
  );
}

const styles = StyleSheet.create({
  footer: {
    backgroundColor: DSColors.surfacePrimary,
    borderTopLeftRadius: 20,
    borderTopRightRadius: 20,
    padding: DSGrid[16],
  },
  place: { bottom: 0, left: 0, position: 'absolute', right: 0 },
});
