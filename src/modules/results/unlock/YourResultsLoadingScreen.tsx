import resultsBackgroundMicrobiome from 'assets/images/results-playback/results-background-microbiome.webp';
import resultsBackground from 'assets/images/results-playback/results-background.webp';
import arrowDown from 'assets/animations/arrowDown.json';
import {
  DSButton,
  DSColors,
  DSGrid,
  DSImage,
  DSScreen,
  DSText,
  DSTopNavigation,
  Moving,
} from 'design-system';
import { LottieAnimation } from 'design-system/blocks/media/LottieAnimation';
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { triggerSuccessHaptic } from '~/platform/haptics';
import type { ModularResultsType } from '~/store/slices/results-playback';
import '~/translations/en/results-loading';
import { t } from '~/translations/i18n';
import { useAppNavigation, useAppRoute } from '~/utils/navigation';

import { LeadToProfile } from '../shared/LeadToProfile';
import { ResultRows } from './ResultRows';
import { useAfter } from './use-after';
import { useViewResults } from './use-view-results';

export function YourResultsLoadingScreen() {
  const type = useAppRoute<'YourResultsLoading'>().params?.type;
  return type ? <Reveal type={type} /> : <LeadToProfile />;
}

/**
 * Shows dots, an arrow, the results one by one, and then the button that opens them. Each step begins when
 * the one before has ended.
 */
function Reveal({ type }: { type: ModularResultsType }) {
  const navigation = useAppNavigation();
  const [haveDotsEnded, setHaveDotsEnded] = useState(false);
  const [areRowsStarted, setAreRowsStarted] = useState(false);
  const [isButtonStarted, setIsButtonStarted] = useState(false);
  useAfter(DOTS_END_MS, () => setHaveDotsEnded(true));
  // Uses a timer instead of the end of the animation, because the arrow may load slowly.
  useAfter(DOTS_END_MS + ARROW_MS, () => setAreRowsStarted(true));
  useAfter(BUTTON_DELAY_MS + BUTTON_FADE_MS, triggerSuccessHaptic, isButtonStarted);

  return (
    <View style={styles.screen}>
      <DSImage
        source={type === 'microbiome' ? resultsBackgroundMicrobiome : resultsBackground}
        style={StyleSheet.absoluteFill}
      />
      <DSScreen
        backgroundColor="transparent"
        statusBarStyle="light-content"
        stickyHeader={<DSTopNavigation colorVariant="transparent" back={navigation.goBack} />}
        stickyFooter={
          <Moving
            isStarted={isButtonStarted}
            delay={BUTTON_DELAY_MS}
            motion={{ opacity: [0, { to: 1, lasts: BUTTON_FADE_MS }] }}
          >
            <ViewResultsButton type={type} />
          </Moving>
        }
      >
        <View style={styles.column}>
          <DSText typography="lotaH5Regular" color="textInverse" style={styles.title}>
            {t('results-loading.title')}
          </DSText>
          <View style={styles.loading}>
            <DSText typography="nantesH1Light" isItalic color="textInverse" accessibilityRole="header">
              {t('results-loading.loading')}
            </DSText>
            {DOT_DELAYS_MS.map((delay) => (
              <Moving
                key={delay}
                aria-hidden
                delay={delay}
                motion={{ opacity: [0, { to: 1, lasts: DOT_FADE_MS }] }}
              >
                <DSText typography="nantesH1Light" isItalic color="textInverse">
                  .
                </DSText>
              </Moving>
            ))}
          </View>
          <View style={styles.arrow}>
            <LottieAnimation
              source={arrowDown}
              isPlaying={haveDotsEnded}
              style={{ height: arrowDown.h, width: arrowDown.w }}
            />
          </View>
          <ResultRows type={type} isStarted={areRowsStarted} onEnd={() => setIsButtonStarted(true)} />
        </View>
      </DSScreen>
    </View>
  );
}

/** A component of its own, so that its queries don't re-render the animated rows. */
const ViewResultsButton = ({ type }: { type: ModularResultsType }) => (
  <DSButton
    variant="primary"
    size="l"
    text={t('results-loading.view-results')}
    onPress={useViewResults(type)}
  />
);

const DOT_DELAYS_MS = [600, 900, 1200];
const DOT_FADE_MS = 300;
const DOTS_END_MS = 1500;
const ARROW_MS = (arrowDown.op / arrowDown.fr) * 1000;
const BUTTON_DELAY_MS = 800;
const BUTTON_FADE_MS = 500;

const styles = StyleSheet.create({
  // Shown until the background picture has loaded.
  screen: { backgroundColor: DSColors.secondaryBrandDefault, flex: 1 },
  column: { alignSelf: 'center', flexGrow: 1, justifyContent: 'center', maxWidth: 300, width: '100%' },
  title: { opacity: 0.9 },
  loading: { flexDirection: 'row' },
  arrow: { alignItems: 'center', height: DSGrid[200], justifyContent: 'center' },
});
