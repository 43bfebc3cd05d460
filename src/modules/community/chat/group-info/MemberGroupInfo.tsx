import { DSColumn, DSGrid, DSRow, DSSegmentedSwitch, DSText } from 'design-system';
import { ScrollView, StyleSheet, useWindowDimensions, View } from 'react-native';

import {
  useGetNotificationStatusQuery,
  useSetNotificationStatusMutation,
} from '~/services/community-chat/endpoints';
import type { ChatChannelMember } from '~/shared/community-chat/chat-records';
import '~/translations/en/community-chat';
import { t } from '~/translations/i18n';

import { CommunityAvatar } from '../../posts/CommunityAvatar';
import { ChatUserTypeTag } from '../ChatUserTypeTag';
import type { GroupInfoProps } from './CommunityChatGroupInfo';
import { nameOf, useMemberTag } from './use-member-tag';

export function MemberGroupInfo({ title, members, channelId }: GroupInfoProps) {
  const { height } = useWindowDimensions();
  return (
    <DSColumn style={[styles.sheet, { maxHeight: 0.7 * height }]}>
      <DSText typography="lotaH5Regular" textAlign="center" accessibilityRole="header">
        {title}
      </DSText>
      <DSText typography="p2Light" textAlign="center">
        {t('community-chat.chat-room-info.see-members')}
      </DSText>
      <ScrollView style={styles.grid} contentContainerStyle={styles.members}>
        {members.map((member, place) => (
          <GridMember key={member.user_id ?? place} member={member} />
        ))}
      </ScrollView>
      <ChatNotificationToggle channelId={channelId} />
    </DSColumn>
  );
}

function GridMember({ member }: { member: ChatChannelMember }) {
  const tag = useMemberTag(member);
  return (
    <View style={styles.member}>
      <View>
        <CommunityAvatar name={nameOf(member)} size="m" />
        {tag ? <ChatUserTypeTag tag={tag} style={styles.tag} /> : null}
      </View>
      <DSText typography="p3Light" textAlign="center" numberOfLines={2}>
        {nameOf(member)}
      </DSText>
    </View>
  );
}

function ChatNotificationToggle({ channelId }: { channelId: string }) {
  const { data } = useGetNotificationStatusQuery({ systemChannelId: channelId }, { skip: !channelId });
  const [setStatus, { isError }] = useSetNotificationStatusMutation({ fixedCacheKey: channelId });
  const isEnabled = data?.enabled ?? true;
  return (
    <DSRow style={styles.notifications}>
      <DSText typography="p2Regular">{t('community-chat.chat-room-info.notifications.title')}</DSText>
      <DSSegmentedSwitch
        // The switch ignores changes of `initialIndex`. A new key resets it when the stored setting changes
        // or saving fails.
        key={`${isEnabled} ${isError}`}
        backgroundVariant="grey"
        initialIndex={isEnabled ? 0 : 1}
        elements={[
          { text: t('community-chat.chat-room-info.notifications.switch.on') },
          { text: t('community-chat.chat-room-info.notifications.switch.off') },
        ]}
        onElementSelect={(index) =>
          void setStatus({ systemChannelId: channelId, setNotifications: { enabled: index === 0 } })
        }
      />
    </DSRow>
  );
}

const styles = StyleSheet.create({
  grid: { flexGrow: 0, maxHeight: 308 },
  member: { alignItems: 'center', gap: DSGrid[8], height: 100, width: '25%' },
  members: { flexDirection: 'row', flexWrap: 'wrap', rowGap: DSGrid[4] },
  notifications: { alignItems: 'center', gap: DSGrid[8], justifyContent: 'center' },
  sheet: { gap: DSGrid[16], paddingVertical: DSGrid[16] },
  tag: { bottom: -2, position: 'absolute' },
});
