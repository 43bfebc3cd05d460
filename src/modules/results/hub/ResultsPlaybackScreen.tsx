import { DSAnnouncement, DSGrid, DSScreen, DSText, DSTopNavigation } from 'design-system';
import { buildTopNavigationRoundButtonItems } from 'design-system/blocks/top-navigation/build-round-button-items';
import { StyleSheet, View } from 'react-native';

import { analyticsService } from '~/analytics/classic/analytics-service';
import { settings } from '~/platform/settings';
import { ProfileReferralBanner } from './ProfileReferralBanner';
import { useShouldShowResultsTimeline } from '~/shared/results/use-should-show-results-timeline';
import { openIntercomChat, useIsIntercomEnabled } from '~/shared/support/kiv-intercom';
import { selectName } from '~/store/slices/auth-selectors';
import { selectCelebrationScreen } from '~/store/slices/results-playback';
import { useAppSelector } from '~/store/store';
import '~/translations/en/results-playback';
import { t } from '~/translations/i18n';
import { useAppNavigation } from '~/utils/navigation';

import { MyResults } from './MyResults';

/** The member's profile: their results, and links to the settings, to support and to the referral offer. */
export function ResultsPlaybackScreen() {
  const name = useAppSelector(selectName);
  return (
    <DSScreen
      backgroundColor="surfaceSecondary"
      keyboardAvoiding={false}
      stickyHeader={<ResultsPlaybackScreenHeader />}
    >
      {name ? (
        <DSText typography="p1Regular" textAlign="center" style={styles.name}>
          {name}
        </DSText>
      ) : null}
      <View style={styles.content}>
        <ResultsTrackerBanner />
        <MyResults />
        <ProfileReferralBanner />
      </View>
    </DSScreen>
  );
}

function ResultsPlaybackScreenHeader() {
  const navigation = useAppNavigation();
  const hasChat = useIsIntercomEnabled();
  const resultsToCelebrate = useAppSelector(selectCelebrationScreen);
  const goBack = () => {
    if (resultsToCelebrate) {
      navigation.navigate('CelebrateResultsUnlocked', { resultsType: resultsToCelebrate });
    } else navigation.goBack();
  };
  const option = (name: string, open: () => unknown) => () => {
    analyticsService.track({ type: 'navigation_option_tapped', option: name, source: 'profile' });
    open();
  };
  return (
    <DSTopNavigation
      colorVariant="grey"
      title={t('results-playback.title')}
      back={goBack}
      rightItems={buildTopNavigationRoundButtonItems(
        [
          ...(hasChat
            ? [
                {
                  iconName: 'Support' as const,
                  accessibilityLabel: t('results-playback.header.go-to-chat-accessibility-label'),
                  onPress: option('chat', () => openIntercomChat('profile_screen_header')),
                },
              ]
            : []),
          {
            iconName: 'Settings',
            accessibilityLabel: t('results-playback.header.go-to-settings-accessibilty-label'),
            onPress: option('settings', () => navigation.push('UserSettings')),
          },
        ],
        undefined,
        'quaternary',
      )}
    />
  );
}

/** Links to the timeline of the results, until all of them have arrived. */
function ResultsTrackerBanner() {
  const navigation = useAppNavigation();
  if (!useShouldShowResultsTimeline()) return null;
  return (
    <DSAnnouncement
      orientation="horizontal"
      borderStyle="rounded"
      content={{
        variant: 's',
        body: t('results-playback.profile-page.tracker-banner'),
        image: {
          source: { uri: `${settings.cmsHost}/assets/10000/1720610753-insights-report-preview.png` },
        },
      }}
      onPress={() => navigation.push('ResultsTimeline')}
    />
  );
}

const styles = StyleSheet.create({
  name: { marginBottom: DSGrid[16] },
  content: { gap: DSGrid[32] },
});
