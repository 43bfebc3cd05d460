import ellipsis from 'assets/animations/ellipsis.json';
import { DSGrid, DSText } from 'design-system';
import { LottieAnimation } from 'design-system/blocks/media/LottieAnimation';
import { StyleSheet, View } from 'react-native';

import '~/translations/en/learning';
import { t } from '~/translations/i18n';

/** Shown instead of the lessons while they load, or if there are none. */
export const LearningMetaContent = ({ variant }: { variant: 'loading' | 'error' }) => (
  <View style={styles.middle}>
    {variant === 'loading' ? (
      <LottieAnimation source={ellipsis} isPlaying isLooping style={styles.animation} />
    ) : (
      <DSText typography="p1Light" textAlign="center" role="alert">
        {t('learning.errors.generic-error')}
      </DSText>
    )}
  </View>
);

const styles = StyleSheet.create({
  animation: { height: 100, width: 200 },
  middle: { alignItems: 'center', flex: 1, justifyContent: 'center', padding: DSGrid[32] },
});
