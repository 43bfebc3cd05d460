import dietFeedbackPlayback01 from 'assets/images/results-playback/diet-feedback-playback-01.png';
import { DSButton, DSGrid, DSImage, DSText } from 'design-system';
import { StyleSheet, useWindowDimensions, View } from 'react-native';

import '~/translations/en/results-playback';
import { t } from '~/translations/i18n';

export function IntroPage({ onContinue }: { onContinue: () => void }) {
  const { height } = useWindowDimensions();
  return (
    <View style={styles.page}>
      <DSText typography="p2Light">{t('results-playback.da-playback.section-title')}</DSText>
      <DSText typography="lotaH3Regular" accessibilityRole="header">
        {t('results-playback.da-playback.intro.title')}
      </DSText>
      <DSText typography="p1Light">{t('results-playback.da-playback.intro.body')}</DSText>
      <DSImage
        source={dietFeedbackPlayback01}
        resizeMode="contain"
        style={[styles.picture, { height: height / 3 }]}
      />
      <View style={styles.button}>
        <DSButton
          variant="primary"
          size="xl"
          text={t('results-playback.da-playback.intro.button')}
          onPress={onContinue}
        />
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  page: { flexGrow: 1, gap: DSGrid[16] },
  // Cancels the padding of the page, so that the picture takes the full width.
  picture: { marginHorizontal: -DSGrid[24] },
  button: { flexGrow: 1, justifyContent: 'flex-end' },
});
