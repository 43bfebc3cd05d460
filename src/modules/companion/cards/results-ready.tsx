import gutHealthRetest from 'assets/images/tasks/retest/microbiome/gut-health-retest.png';
import { DSButton, DSColorPalette, DSGrid, DSImage, DSText, Touchable } from 'design-system';
import { StyleSheet, View } from 'react-native';

import { settings } from '~/platform/settings';
import { COMPANION_HORIZONTAL_PADDING_TOKEN } from '~/shared/companion/layout';
import { FABMarginBottom, FABSize } from '~/shared/diary/FAB';
import '~/translations/en/companion';
import { t } from '~/translations/i18n';
import { useAppNavigation } from '~/utils/navigation';

import { useCompanionComponent } from '../list/component-context';
import { CompanionAnnouncement } from '../templates/CompanionAnnouncement';

type ResultsType = 'all-results' | 'microbiome' | 'metabolic';

/** Announces results that the member hasn't unlocked yet, and opens them. */
function ResultsReadyAnnouncement({ resultsType }: { resultsType: ResultsType }) {
  const navigation = useAppNavigation();
  const { handleCompanionComponentTapped, isFullScreenComponent } = useCompanionComponent();
  const open = (location: string) => () => {
    handleCompanionComponentTapped(location);
    navigation.navigate('ModularResultsPlaybackOnboarding', { resultsType });
  };
  const family =
    resultsType === 'all-results' ? 'all-results-ready' : (`${resultsType}-results-ready` as const);
  const picture = resultsType === 'all-results' ? 'all' : resultsType;
  return (
    <Touchable
      accessible={false}
      accessibilityLabel={t(`companion.${family}.accessibility-label`)}
      onPress={open('content')}
      style={styles.card}
    >
      <DSImage
        source={{
          uri: `${settings.cmsHost}/assets/10000/1726762612-companion-${picture}-results.png?auto=format&w=1080`,
        }}
        style={styles.picture}
      />
      <DSText
        typography={resultsType === 'all-results' ? 'nantesH1Light' : 'nantesH2Light'}
        textAlign="center"
        isMarkdownEnabled
        maxFontSizeMultiplier={1.5}
        accessibilityRole="header"
        style={styles.title}
      >
        {t(`companion.${family}.title`)}
      </DSText>
      <View style={[styles.button, isFullScreenComponent && styles.besideAddButton]}>
        <DSButton variant="secondary" size="xl" text={t(`companion.${family}.cta`)} onPress={open('CTA')} />
      </View>
    </Touchable>
  );
}

export const CompanionAllResultsReady = () => <ResultsReadyAnnouncement resultsType="all-results" />;
export const CompanionMicrobiomeResultsReady = () => <ResultsReadyAnnouncement resultsType="microbiome" />;
export const CompanionMetabolicResultsReady = () => <ResultsReadyAnnouncement resultsType="metabolic" />;

/** Shown while the kit for a retest is on its way. */
export function CompanionRetestAnnouncement() {
  const navigation = useAppNavigation();
  return (
    <CompanionAnnouncement
      backgroundColor={DSColorPalette.decorative.teal[300]}
      content={{
        variant: 's',
        body: t('companion.retest-announcement.title'),
        image: { source: gutHealthRetest },
      }}
      onPress={() => navigation.push('RetestScanBox')}
    />
  );
}

const styles = StyleSheet.create({
  card: {
    backgroundColor: DSColorPalette.decorative.teal[400],
    flexGrow: 1,
    justifyContent: 'space-between',
    margin: -COMPANION_HORIZONTAL_PADDING_TOKEN,
  },
  picture: { aspectRatio: 27 / 19, width: '100%' },
  title: { padding: DSGrid[16] },
  button: { padding: DSGrid[32], paddingTop: 0 },
  besideAddButton: {
    // Keeps the button above the fade at the bottom of the screen.
    paddingBottom: DSGrid[24],
    paddingLeft: FABMarginBottom,
    paddingRight: FABSize + 2 * FABMarginBottom,
  },
});
