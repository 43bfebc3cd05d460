import confetti from 'assets/animations/confetti.json';
import { DSBorderRadius, DSButton, DSColors, DSGrid, DSIcon, DSScreen, DSText, Moving } from 'design-system';
import { LottieAnimation } from 'design-system/blocks/media/LottieAnimation';
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { selectShouldShowFoodScores } from '~/store/slices/auth-selectors';
import { setCelebrationScreen, type ModularResultsType } from '~/store/slices/results-playback';
import { useAppDispatch, useAppSelector } from '~/store/store';
import '~/translations/en/results-playback';
import { t } from '~/translations/i18n';
import { useAppNavigation, useAppRoute } from '~/utils/navigation';

import { LeadToProfile } from '../shared/LeadToProfile';
import { useAfter } from './use-after';

export function CelebrateResultsUnlockedScreen() {
  const resultsType = useAppRoute<'CelebrateResultsUnlocked'>().params?.resultsType;
  return resultsType ? <Celebration resultsType={resultsType} /> : <LeadToProfile />;
}

/** Congratulates the member on new results, and lists what these unlock. */
function Celebration({ resultsType }: { resultsType: ModularResultsType }) {
  const navigation = useAppNavigation();
  const dispatch = useAppDispatch();
  const { top } = useSafeAreaInsets();
  const hasScores = useAppSelector(selectShouldShowFoodScores);
  const [isButtonThere, setIsButtonThere] = useState(false);
  useAfter(BUTTON_DELAY_MS, () => setIsButtonThere(true));

  const kind = resultsType === 'microbiome' ? 'microbiome' : 'generic';
  const news = features[resultsType].filter((feature) => hasScores || feature !== 'more-precise-scores');
  const goHome = () => {
    dispatch(setCelebrationScreen(undefined));
    navigation.navigate('HomeTabs', { screen: 'HomeScreen' });
  };
  return (
    <View style={styles.screen}>
      <DSScreen
        backgroundColor="surfaceBrandPrimary"
        stickyFooter={
          <Moving
            isStarted={isButtonThere}
            motion={{ opacity: [0, { to: 1, lasts: 500 }] }}
            style={[styles.button, !isButtonThere && styles.asleep]}
          >
            <DSButton
              variant="tertiary"
              size="xl"
              text={t('results-playback.celebration.cta-label')}
              onPress={goHome}
            />
          </Moving>
        }
      >
        <View style={[styles.content, { paddingTop: top + DSGrid[72] }]}>
          <DSText typography="nantesH3Light" textAlign="center" accessibilityRole="header">
            {t(`results-playback.celebration.${kind}-header`)}
          </DSText>
          <View style={styles.card}>
            <DSText typography="lotaH6Regular" textAlign="center">
              {t(`results-playback.celebration.${kind}-title`)}
            </DSText>
            {news.map((feature) => (
              <View key={feature} style={styles.feature}>
                <DSIcon name="CheckmarkBadge" size="l" color="textInverse" />
                <DSText typography="p1Light" style={styles.featureText}>
                  {t(`results-playback.celebration.${feature}`)}
                </DSText>
              </View>
            ))}
          </View>
        </View>
      </DSScreen>
      <LottieAnimation source={confetti} isPlaying style={StyleSheet.absoluteFill} />
    </View>
  );
}

const BUTTON_DELAY_MS = 2000;

const features = {
  metabolic: ['science-backed-programs', 'personalised-food-scores', 'tailored-recipes', 'kiv-communities'],
  microbiome: [
    'more-precise-scores',
    'personalised-gut-boosters',
    'personalised-gut-suppressors',
    'microbiome-health-score',
  ],
  'all-results': [
    'science-backed-programs',
    'personalised-food-scores',
    'tailored-recipes',
    'personalised-gut-boosters',
    'kiv-communities',
  ],
} as const;

const styles = StyleSheet.create({
  screen: { flex: 1 },
  content: { flexGrow: 1, gap: DSGrid[32], justifyContent: 'space-between' },
  card: {
    backgroundColor: DSColors.surfacePrimary,
    borderRadius: DSBorderRadius[16],
    gap: DSGrid[16],
    padding: DSGrid[24],
  },
  feature: { alignItems: 'center', flexDirection: 'row', gap: DSGrid[12] },
  featureText: { flex: 1 },
  // The thin outline of the button is made for a white background.
  button: { backgroundColor: DSColors.surfacePrimary, borderRadius: DSBorderRadius[8] },
  asleep: { pointerEvents: 'none' },
});
