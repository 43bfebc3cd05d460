import gutHealthBacteriaIntro from 'assets/images/results-playback/gut-health-bacteria-intro.png';
import {
  DSBorderRadius,
  DSButton,
  DSColors,
  DSGrid,
  DSImage,
  DSScreen,
  DSText,
  DSTopNavigation,
} from 'design-system';
import { useIsLowWindow } from 'design-system/base/use-is-low-window';
import { StyleSheet, View } from 'react-native';

import '~/translations/en/results-playback';
import { t } from '~/translations/i18n';
import { useAppNavigation, useAppRoute } from '~/utils/navigation';

const texts = 'results-playback.gh-playback.bacteria-intro';

/** Explains gut bacteria to members before they first see their own. */
export function YourBacteriaIntroScreen() {
  const navigation = useAppNavigation();
  const entryPoint = useAppRoute<'YourBacteriaIntro'>().params?.entryPoint ?? 'good';
  const height = useIsLowWindow() ? 168 : 232;
  return (
    <DSScreen
      backgroundColor="surfaceSecondary"
      stickyHeader={<DSTopNavigation colorVariant="transparent" close={navigation.goBack} />}
    >
      <View style={styles.body}>
        <DSText typography="p2Light">{t(`${texts}.section-title`)}</DSText>
        <DSText typography="lotaH6Light" accessibilityRole="header">
          {t(`${texts}.title`)}
        </DSText>
        <DSImage source={gutHealthBacteriaIntro} resizeMode="contain" style={[styles.picture, { height }]} />
        <View style={styles.panel}>
          <DSText typography="p2Light">{t(`${texts}.body`)}</DSText>
        </View>
        <DSButton
          variant="primary"
          size="xl"
          text={t(`${texts}.button`)}
          onPress={() => navigation.push('YourBacteria', { entryPoint })}
        />
      </View>
    </DSScreen>
  );
}

const styles = StyleSheet.create({
  body: { gap: DSGrid[16] },
  picture: { width: '100%' },
  panel: {
    backgroundColor: DSColors.surfacePrimary,
    borderRadius: DSBorderRadius[16],
    padding: DSGrid[16],
  },
});
