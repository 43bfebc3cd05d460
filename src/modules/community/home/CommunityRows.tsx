import { DSDivider, DSGrid, DSListItem, DSRow, DSText } from 'design-system';
import type { IconName } from 'design-system/blocks/icon/DSIcon';
import { StyleSheet } from 'react-native';

import { analyticsService } from '~/analytics/classic/analytics-service';
import type { JoinedCommunityGroup } from '~/services/social-gateway/types';
import { VerticalFlashList } from '~/shared/lists/VerticalFlashList';
import { openIntercomChat } from '~/shared/support/kiv-intercom';
import '~/translations/en/community';
import { t } from '~/translations/i18n';
import { useAppNavigation } from '~/utils/navigation';

import { useUnreadCount } from '../chat/use-unread-count';
import { NotificationBadge } from '../notifications/NotificationBadge';
import { TimeAgo } from '../posts/TimeAgo';

interface RowProps {
  title: string;
  messagePreview: string;
  onPress: () => void;
  unreadCount?: number;
  date?: string;
  groupIcon?: string;
  placeholderIcon?: IconName;
  accessibilityLabel?: string;
  accessibilityHint?: string;
}

/** A row that opens a club or a chat. Shows the number of unread messages, or the age of the newest post. */
function CommunityGroupNotificationListItem({
  title,
  messagePreview,
  onPress,
  unreadCount = 0,
  date,
  groupIcon,
  placeholderIcon,
  accessibilityLabel = t('community.home-screen.groups.notification.accessibility-label', {
    groupDisplayName: title,
  }),
  accessibilityHint = t('community.home-screen.groups.notification.accessibility-hint', {
    groupDisplayName: title,
  }),
}: RowProps) {
  return (
    <DSListItem
      look="community"
      title={title}
      subtitle={messagePreview}
      imageUrl={groupIcon}
      placeholderIcon={placeholderIcon}
      accessibilityRole="button"
      accessibilityLabel={accessibilityLabel}
      accessibilityHint={accessibilityHint}
      onPress={onPress}
      rightItem={
        <DSRow style={styles.end}>
          {date ? (
            <DSText typography="p3Light" color="textTertiary">
              <TimeAgo date={date} short />
            </DSText>
          ) : null}
          {unreadCount > 0 ? (
            <DSRow
              accessible
              role="img"
              aria-label={t('community.home-screen.groups.notification.unread', { count: unreadCount })}
              style={styles.end}
            >
              <DSText typography="p3Light" color="textSecondary" testID="community-unread-count">
                {unreadCount}
              </DSText>
              <NotificationBadge size={10} borderWidth={0} />
            </DSRow>
          ) : null}
        </DSRow>
      }
    />
  );
}

export const CommunitySupportListItem = () => (
  <CommunityGroupNotificationListItem
    title={t('community.home-screen.support-chat.title')}
    messagePreview={t('community.home-screen.support-chat.preview')}
    placeholderIcon="Support"
    accessibilityLabel={t('community.home-screen.support-chat.accessibility-label')}
    accessibilityHint={t('community.home-screen.support-chat.accessibility-hint')}
    onPress={() => void openIntercomChat('community_home_screen')}
  />
);

export const CommunityChatListItem = ({ onPress }: { onPress: () => void }) => (
  <CommunityGroupNotificationListItem
    title={t('community.home-screen.community-chat-item.title')}
    messagePreview={t('community.home-screen.community-chat-item.tagline')}
    placeholderIcon="People"
    unreadCount={useUnreadCount()}
    accessibilityLabel={t('community.home-screen.community-chat-item.accessibility-label')}
    accessibilityHint={t('community.home-screen.community-chat-item.accessibility-hint')}
    onPress={onPress}
  />
);

/** The clubs that the member has joined, with their newest posts. */
export function JoinedClubs({ clubs }: { clubs: readonly JoinedCommunityGroup[] }) {
  const navigation = useAppNavigation();
  const open = (groupId: string) => {
    const source = 'community_home_notification_card';
    analyticsService.track({ type: 'community_group_tapped', group_id: groupId, source });
    navigation.navigate('Community.Group', { groupId });
  };
  return (
    <VerticalFlashList
      testID="community-group-list-notifications"
      data={clubs}
      gap={0}
      scrollEnabled={false}
      keyExtractor={({ id }) => id}
      ItemSeparatorComponent={DSDivider}
      renderItem={({ item: { id, display_name, image_url, post } }) => (
        <CommunityGroupNotificationListItem
          title={display_name}
          messagePreview={post?.text_content ?? t('community.home-screen.groups.notification.no-post')}
          groupIcon={image_url}
          placeholderIcon="People"
          date={post?.published_at}
          onPress={() => open(id)}
        />
      )}
    />
  );
}

const styles = StyleSheet.create({ end: { alignItems: 'center', gap: DSGrid[8] } });
