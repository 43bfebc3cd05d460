import { DSScreen, DSTopNavigation, useStickyNavScrollHandler } from 'design-system';
import { buildTopNavigationRoundButtonItems } from 'design-system/blocks/top-navigation/build-round-button-items';
import { StyleSheet, View } from 'react-native';

import { analyticsService } from '~/analytics/classic/analytics-service';
import { useCommunityChatAccessState } from '~/shared/community-chat/use-community-chat-access-state';
import { useNavigateToCommunityChat } from '~/shared/community-chat/use-navigate-to-community-chat';
import { FAB } from '~/shared/diary/FAB';
import { useFindFastEnd } from '~/shared/diary/use-find-fast-end';
import { useOpenLoggingIntroduction } from '~/shared/diary/use-open-logging-introduction';
import { useHasTestedOnboardingFeatures } from '~/shared/meal-logging/onboarding-tasks/logging-tasks';
import { laterComponent } from '~/shared/navigation/later-component';
import { useNavigateToProfile } from '~/shared/navigation/use-navigate-to-profile';
import { setFastingWarningModalTime } from '~/store/slices/journal';
import { useAppDispatch } from '~/store/store';
import '~/translations/en/community-chat';
import '~/translations/en/companion';
import { t } from '~/translations/i18n';
import { useAppNavigation } from '~/utils/navigation';
import { useToday } from '~/utils/use-today';

import { useNavigateToLogging } from './cards/use-navigate-to-logging';
import { useOpenTodaysDiary } from './cards/use-open-todays-diary';
import { CompanionList } from './list/CompanionList';
import { CompanionDisplayProvider } from './list/display-context';

const ModularResultsPlaybackModal = laterComponent(
  async () => (await import('./ModularResultsPlaybackModal')).ModularResultsPlaybackModal,
);

/** The home tab of the Classic edition. The service chooses its content for each member. */
export function CompanionScreen() {
  const { scrollY, scrollHandler } = useStickyNavScrollHandler();
  return (
    <View style={styles.screen}>
      <DSScreen
        backgroundColor="surfacePrimary"
        horizontalPadding={false}
        scrollDisabled
        scrollY={scrollY}
        stickyHeader={<CompanionHeader />}
      >
        <CompanionDisplayProvider>
          <CompanionList onScroll={scrollHandler} />
          <ModularResultsPlaybackModal />
        </CompanionDisplayProvider>
      </DSScreen>
      <CompanionAddMealFAB />
    </View>
  );
}

function CompanionHeader() {
  const navigation = useAppNavigation();
  const { showChat } = useCommunityChatAccessState();
  const openChat = useNavigateToCommunityChat();
  const openProfile = useNavigateToProfile();
  const { hasTestedBarcodeScan } = useHasTestedOnboardingFeatures();

  const option = (name: string, open: () => void) => () => {
    analyticsService.track({ type: 'navigation_option_tapped', option: name, source: 'companion' });
    open();
  };
  const openScanner = () =>
    navigation.navigate('SearchStack', {
      screen: hasTestedBarcodeScan ? 'BarcodeScanScreen' : 'BarcodeScanIntroduction',
      flow: 'browse',
    });
  const openSearch = () => navigation.navigate('EdiblesSearch', { analytics: { source: 'companion' } });

  return (
    <DSTopNavigation
      colorVariant="white"
      testID="companion-screen-header"
      title={t('companion.homepage-title')}
      rightItems={buildTopNavigationRoundButtonItems([
        ...(showChat
          ? [
              {
                iconName: 'Community' as const,
                accessibilityLabel: t('community-chat.top-nav-access.accessibility-label'),
                accessibilityHint: t('community-chat.top-nav-access.accessibility-hint'),
                onPress: option('community', openChat),
              },
            ]
          : []),
        {
          iconName: 'Search',
          accessibilityLabel: t('top-navigation.search.accessibility-label'),
          accessibilityHint: t('top-navigation.search.accessibility-hint'),
          onPress: option('search', openSearch),
        },
        {
          iconName: 'Scan',
          accessibilityLabel: t('top-navigation.barcode.accessibility-label'),
          accessibilityHint: t('top-navigation.barcode.accessibility-hint'),
          onPress: option('barcode-scan', openScanner),
        },
        {
          iconName: 'ProfileSimple',
          accessibilityLabel: t('top-navigation.profile.accessibility-label'),
          accessibilityHint: t('top-navigation.profile.accessibility-hint'),
          onPress: option('profile', openProfile),
        },
      ])}
    />
  );
}

function CompanionAddMealFAB() {
  const dispatch = useAppDispatch();
  const openTodaysDiary = useOpenTodaysDiary();
  const findFastEnd = useFindFastEnd(useToday());
  const openIntroduction = useOpenLoggingIntroduction();
  const logMeal = useNavigateToLogging('companion');
  const addMeal = (time: Date) => {
    const fastEnd = findFastEnd(time);
    if (fastEnd) {
      // The diary shows the warning, and lets the member continue anyway.
      openTodaysDiary();
      return void dispatch(setFastingWarningModalTime(fastEnd.toISOString()));
    }
    if (!openIntroduction()) logMeal();
  };
  return <FAB onPress={addMeal} />;
}

const styles = StyleSheet.create({ screen: { flex: 1 } });
