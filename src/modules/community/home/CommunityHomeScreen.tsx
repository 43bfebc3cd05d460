import {
  DSColumn,
  DSDivider,
  DSGrid,
  DSRoundButton,
  DSRow,
  DSScreen,
  DSScreenColumn,
  DSText,
  DSTopNavigation,
  useStickyNavScrollHandler,
} from 'design-system';
import { Image, StyleSheet, View } from 'react-native';

import { analyticsService } from '~/analytics/classic/analytics-service';
import { useAppStateEffect } from '~/platform/app-state/use-app-state-effect';
import { useGetGroupsJoinedQuery, useGetGroupsQuery } from '~/services/social-gateway/endpoints';
import {
  useGetNotificationsQuery,
  useGetNotificationsStatusQuery,
  useGetUserConsentQuery,
} from '~/services/social-gateway/participant-endpoints';
import { useCommunityChatAccessState } from '~/shared/community-chat/use-community-chat-access-state';
import { useNavigateToCommunityChat } from '~/shared/community-chat/use-navigate-to-community-chat';
import { Loaded } from '~/shared/lists/Loaded';
import { useNavigateToProfile } from '~/shared/navigation/use-navigate-to-profile';
import { openIntercomChat, useIsIntercomEnabled } from '~/shared/support/kiv-intercom';
import '~/translations/en/community';
import { t } from '~/translations/i18n';
import { useAppNavigation } from '~/utils/navigation';

import { communityImages } from '../community-images';
import { hasUnseenCommunityGroupNotifications } from '../notifications/has-unseen';
import { NotificationBadge } from '../notifications/NotificationBadge';
import { CommunityGroupsOnboardingScreen } from '../onboarding/CommunityGroupsOnboardingScreen';
import { categoriseCommunityGroups } from './categories';
import { CommunityGroupRail, CommunityGroupRailLoader } from './CommunityGroupRail';
import { CommunityChatListItem, CommunitySupportListItem, JoinedClubs } from './CommunityRows';
import { FeedbackCard } from './FeedbackCard';
import { useCommunityClubsGroupToggles } from './use-club-toggles';

/** Shows the community, or an introduction if the member hasn't answered the consent question yet. */
export function CommunityHomeScreen() {
  const query = useGetUserConsentQuery();
  const { data: consent, isLoading, error } = query;
  // `error` stays set while the request is repeated, so the community stays on the screen.
  if (isLoading && !error) {
    return (
      <DSScreen scrollDisabled>
        <Loaded query={query}>{() => null}</Loaded>
      </DSScreen>
    );
  }
  return consent?.consented === null ? <CommunityGroupsOnboardingScreen /> : <CommunityHome />;
}

function CommunityHome() {
  const { scrollY, scrollHandler } = useStickyNavScrollHandler();
  return (
    <DSScreen
      backgroundColor="surfacePrimary"
      horizontalPadding={false}
      onScroll={scrollHandler}
      stickyHeader={
        <DSTopNavigation
          colorVariant="white"
          scrollY={scrollY}
          title={t('community.home-screen.title')}
          rightItems={{ defaultState: { items: [{ item: <TopButtons /> }] } }}
        />
      }
    >
      <DSDivider />
      <View style={DSScreenColumn}>
        <MyCommunities />
        <DSDivider />
        <Clubs />
        <DSDivider />
        <View style={styles.feedback}>
          <FeedbackCard />
        </View>
      </View>
    </DSScreen>
  );
}

function TopButtons() {
  const navigation = useAppNavigation();
  const navigateToProfile = useNavigateToProfile();
  const { data: notifications } = useGetNotificationsQuery();
  const { data: status } = useGetNotificationsStatusQuery();
  const openNotifications = () => {
    analyticsService.track({ type: 'community_notifications_icon_tapped' });
    const params = status && { notificationsEnabled: status.notifications_enabled };
    navigation.navigate('Community.Notifications', params);
  };
  const look = { variant: 'quinary', size: 'm' } as const;
  return (
    <DSRow style={styles.buttons}>
      <DSRoundButton
        {...look}
        iconName="Support"
        accessibilityLabel={t('community.home-screen.support-chat.accessibility-label')}
        onPress={() => void openIntercomChat('community_home_screen', 'support')}
      />
      <View>
        <DSRoundButton
          {...look}
          iconName="Bell"
          accessibilityLabel={t('community.notifications-screen.title')}
          onPress={openNotifications}
        />
        {notifications && hasUnseenCommunityGroupNotifications(notifications) ? (
          <View style={styles.badge}>
            <NotificationBadge size={12} />
          </View>
        ) : null}
      </View>
      <DSRoundButton
        {...look}
        iconName="ProfileSimple"
        accessibilityLabel={t('community.home-screen.profile')}
        onPress={navigateToProfile}
      />
    </DSRow>
  );
}

function MyCommunities() {
  const hasSupportChat = useIsIntercomEnabled();
  const { showChat } = useCommunityChatAccessState();
  const navigateToChat = useNavigateToCommunityChat();
  const { data: joined, refetch } = useGetGroupsJoinedQuery();
  useAppStateEffect({ onForeground: () => void refetch() });
  const openChat = () => {
    analyticsService.track({ type: 'community_support_cohort_tapped', source: 'community_home_screen' });
    navigateToChat();
  };
  return (
    <View style={styles.section}>
      <DSText typography="lotaH5Regular" accessibilityRole="header" style={styles.inset}>
        {t('community.home-screen.joined-groups-title')}
      </DSText>
      <View style={styles.rows}>
        {hasSupportChat ? <CommunitySupportListItem /> : null}
        {showChat ? (
          <>
            <DSDivider />
            <CommunityChatListItem onPress={openChat} />
          </>
        ) : null}
        {joined?.length ? (
          <>
            <DSDivider />
            <JoinedClubs clubs={joined} />
          </>
        ) : null}
      </View>
    </View>
  );
}

function Clubs() {
  const groups = useGetGroupsQuery();
  useAppStateEffect({ onForeground: () => void groups.refetch() });
  const toggles = useCommunityClubsGroupToggles();
  return (
    <View style={styles.section}>
      <Image source={communityImages.spiralBackground} accessible={false} style={styles.spiral} />
      <DSColumn style={[styles.inset, styles.headings]}>
        <DSText typography="p2Regular" color="textSecondary">
          {t('community.home-screen.groups-subtitle')}
        </DSText>
        <DSText typography="lotaH5Regular" accessibilityRole="header">
          {t('community.home-screen.groups-title')}
        </DSText>
      </DSColumn>
      <Loaded query={groups} isPart placeholder={<CommunityGroupRailLoader />}>
        {(clubs) =>
          categoriseCommunityGroups(clubs, toggles)
            .filter((category) => category.groups.length > 0)
            .map((category) => (
              <CommunityGroupRail
                key={category.category}
                title={t(`community.group.categories.${category.category}`)}
                groups={category.groups}
              />
            ))
        }
      </Loaded>
    </View>
  );
}

const styles = StyleSheet.create({
  badge: { pointerEvents: 'none', position: 'absolute', right: -2, top: -2 },
  buttons: { gap: DSGrid[8] },
  feedback: { padding: DSGrid[16] },
  headings: { gap: DSGrid[4] },
  inset: { paddingHorizontal: DSGrid[16] },
  rows: { marginTop: -DSGrid[8] },
  section: { gap: DSGrid[24], paddingVertical: DSGrid[24] },
  spiral: { aspectRatio: 1, height: 'auto', position: 'absolute', right: 0, top: 0, width: '50%' },
});
