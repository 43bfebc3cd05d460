import {
  buildTopNavigationRoundButtonItems,
  DSDivider,
  DSGrid,
  DSListItem,
  DSRow,
  DSScreen,
  DSScreenColumn,
  DSSegmentedSwitch,
  DSText,
  DSTopNavigation,
} from 'design-system';
import { memo, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { analyticsService } from '~/analytics/classic/analytics-service';
import {
  useGetNotificationsQuery,
  useGetNotificationsStatusQuery,
  useMarkNotificationsAsReadMutation,
  useUpdateNotificationsStatusMutation,
} from '~/services/social-gateway/participant-endpoints';
import type { CommunityNotification } from '~/services/social-gateway/types';
import { Loaded } from '~/shared/lists/Loaded';
import { VerticalFlashList } from '~/shared/lists/VerticalFlashList';
import '~/translations/en/community';
import { t } from '~/translations/i18n';
import { useAppNavigation, useAppRoute } from '~/utils/navigation';

import { CommunityPostContentLoader } from '../posts/PostLoader';
import { TimeAgo } from '../posts/TimeAgo';
import { backButton } from '../top-bar';
import { CommunityEmptyNotificationsContent } from './CommunityEmptyNotificationsContent';
import { NotificationBadge } from './NotificationBadge';
import { useSeenMarking } from './use-seen-marking';

export function CommunityNotificationsScreen() {
  const navigation = useAppNavigation();
  const insets = useSafeAreaInsets();
  const notifications = useGetNotificationsQuery(undefined, { refetchOnMountOrArgChange: true });
  const seenMarking = useSeenMarking();
  const { params } = useAppRoute<'Community.Notifications'>();
  const { data: status } = useGetNotificationsStatusQuery();
  const isEnabled = params?.notificationsEnabled ?? status?.notifications_enabled;

  return (
    <DSScreen
      backgroundColor="surfacePrimary"
      scrollDisabled
      horizontalPadding={false}
      stickyHeader={
        <DSTopNavigation
          colorVariant="white"
          title={t('community.notifications-screen.title')}
          leftItems={buildTopNavigationRoundButtonItems([backButton(navigation.goBack)])}
          rightItems={
            isEnabled === undefined
              ? undefined
              : { defaultState: { items: [{ item: <NotificationsSwitch isStoredOn={isEnabled} /> }] } }
          }
        />
      }
    >
      <Loaded query={notifications} placeholder={<CommunityPostContentLoader />}>
        {(data) => (
          <VerticalFlashList
            {...seenMarking}
            testID="community-list-notifications"
            data={data}
            gap={0}
            keyExtractor={({ id }) => id}
            renderItem={renderNotification}
            ItemSeparatorComponent={DSDivider}
            ListEmptyComponent={CommunityEmptyNotificationsContent}
            // Otherwise, new notifications would be added above the visible part of the list.
            maintainVisibleContentPosition={{ disabled: true }}
            contentContainerStyle={{ paddingBottom: insets.bottom }}
          />
        )}
      </Loaded>
    </DSScreen>
  );
}

/** Turns notifications on or off. Switches back if saving fails. */
function NotificationsSwitch({ isStoredOn }: { isStoredOn: boolean }) {
  const [isEnabled, setIsEnabled] = useState(isStoredOn);
  const [numberOfRefusals, setNumberOfRefusals] = useState(0);
  const [update] = useUpdateNotificationsStatusMutation();

  const select = async (index: number) => {
    const notifications_enabled = index === 0;
    if (notifications_enabled === isEnabled) return;
    setIsEnabled(notifications_enabled);
    analyticsService.track({ type: 'community_notifications_switch_selected', value: notifications_enabled });
    const { error } = await update({ userNotificationsStatus: { notifications_enabled } });
    if (!error) return;
    setIsEnabled(isEnabled);
    setNumberOfRefusals((number) => number + 1);
  };
  return (
    <DSSegmentedSwitch
      // The switch ignores changes of `initialIndex`. A new key resets it after a failed request.
      key={numberOfRefusals}
      backgroundVariant="grey"
      initialIndex={isEnabled ? 0 : 1}
      elements={[
        { text: t('community.notifications-screen.switch.on') },
        { text: t('community.notifications-screen.switch.off') },
      ]}
      onElementSelect={(index) => void select(index)}
    />
  );
}

const tappedTypes: Readonly<Record<string, string>> = {
  POST_AGGREGATED_COMMENTS_AND_REPLIES: 'post_aggregated_comments_and_replies',
  COMMENT: 'comment',
};

const CommunityNotificationListItem = memo(function CommunityNotificationListItem({
  notification,
}: {
  notification: CommunityNotification;
}) {
  const navigation = useAppNavigation();
  const [markAsRead] = useMarkNotificationsAsReadMutation();
  const open = () => {
    void markAsRead({ body: [notification.id] });
    const notification_type = tappedTypes[notification.notification_type];
    if (notification_type)
      analyticsService.track({ type: 'community_notifications_card_tapped', notification_type });
    navigation.navigate('Community.ViewPost', { postId: notification.parent_id });
  };
  return (
    <DSListItem
      look="community"
      label={notification.group_display_name}
      title={notification.title}
      subtitle={notification.description}
      imageUrl={notification.group_image}
      accessibilityRole="button"
      // Screen readers read this label instead of the texts, so it has to include them.
      accessibilityLabel={[
        t('community.notifications-screen.notification.accessibility-label'),
        notification.title,
        notification.description,
      ].join(', ')}
      accessibilityHint={t('community.notifications-screen.notification.accessibility-hint')}
      onPress={open}
      rightItem={
        <DSRow style={styles.end}>
          <DSText typography="p3Light" color="textTertiary">
            <TimeAgo date={notification.published_at} short />
          </DSText>
          {notification.is_seen ? null : <NotificationBadge size={10} borderWidth={0} />}
        </DSRow>
      }
    />
  );
});

const renderNotification = ({ item }: { item: CommunityNotification }) => (
  <View style={styles.row}>
    <CommunityNotificationListItem notification={item} />
  </View>
);

const styles = StyleSheet.create({
  end: { alignItems: 'center', gap: DSGrid[8] },
  row: { ...DSScreenColumn, paddingVertical: DSGrid[8] },
});
