import bloodFatIntro from 'assets/images/results-playback/blood-fat-intro.png';
import bloodSugarIntro from 'assets/images/results-playback/blood-sugar-intro.png';
import {
  DSButton,
  DSDefaultScreenHorizontalPadding,
  DSGrid,
  DSImage,
  DSScreen,
  DSText,
  DSTopNavigation,
} from 'design-system';
import { StyleSheet, useWindowDimensions } from 'react-native';

import '~/translations/en/results-playback';
import { t } from '~/translations/i18n';
import { useAppNavigation } from '~/utils/navigation';

const results = {
  bloodSugar: { texts: 'results-playback.bs-playback', picture: bloodSugarIntro },
  bloodFat: { texts: 'results-playback.bf-playback', picture: bloodFatIntro },
} as const;

/** Introduces a blood result. The button leads to the film about it. */
function PlaybackIntro({ result }: { result: keyof typeof results }) {
  const navigation = useAppNavigation();
  const { height } = useWindowDimensions();
  const { texts, picture } = results[result];
  return (
    <DSScreen
      backgroundColor="surfaceSecondary"
      stickyHeader={<DSTopNavigation colorVariant="transparent" close={navigation.goBack} />}
      stickyFooter={
        <DSButton
          variant="primary"
          size="xl"
          text={t(`${texts}.intro.button`)}
          onPress={() => navigation.navigate('ResultsPlaybackVideo', { videoType: result })}
        />
      }
    >
      <DSText typography="p2Light">{t(`${texts}.section-title`)}</DSText>
      <DSText typography="lotaH3Regular" accessibilityRole="header" style={styles.title}>
        {t(`${texts}.intro.title`)}
      </DSText>
      <DSText typography="p1Light">{t(`${texts}.intro.body`)}</DSText>
      <DSImage source={picture} resizeMode="contain" style={[styles.picture, { height: height / 3 }]} />
    </DSScreen>
  );
}

export const BloodSugarPlaybackScreen = () => <PlaybackIntro result="bloodSugar" />;
export const BloodFatPlaybackScreen = () => <PlaybackIntro result="bloodFat" />;

const styles = StyleSheet.create({
  title: { marginBottom: DSGrid[16], marginTop: DSGrid[8] },
  // Lets the picture take the full width, in spite of the screen's padding.
  picture: { marginHorizontal: -DSDefaultScreenHorizontalPadding, marginTop: DSGrid[24] },
});
