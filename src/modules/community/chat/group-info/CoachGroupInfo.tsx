import { DSColumn, DSDivider, DSGrid, DSRow, DSText } from 'design-system';
import { formatDistanceToNow } from 'date-fns';
import { ScrollView, StyleSheet, View } from 'react-native';

import { copyText } from '~/platform/clipboard';
import type { ChatChannelMember } from '~/shared/community-chat/chat-records';
import '~/translations/en/community-chat';
import { t } from '~/translations/i18n';

import { CommunityAvatar } from '../../posts/CommunityAvatar';
import { SheetCloseRow } from '../../SheetCloseRow';
import { ChatUserTypeTag } from '../ChatUserTypeTag';
import type { GroupInfoProps } from './CommunityChatGroupInfo';
import { nameOf, useMemberTag } from './use-member-tag';

const copy = (text: string) => void copyText(text).catch(() => undefined);

export const CoachGroupInfo = ({ title, members, onClose }: GroupInfoProps) => (
  <DSColumn style={styles.page}>
    <SheetCloseRow onClose={onClose} />
    <DSText typography="lotaH6Regular" textAlign="center" onPress={() => copy(title)}>
      {title}
    </DSText>
    <DSText typography="p1Light" textAlign="center">
      {t('community-chat.chat-room-info.member-count', { count: members.length })}
    </DSText>
    <DSDivider />
    <ScrollView style={styles.list}>
      {members.map((member, place) => (
        <View key={member.user_id ?? place}>
          {place > 0 ? <DSDivider /> : null}
          <DetailedMember member={member} />
        </View>
      ))}
    </ScrollView>
    <DSDivider />
  </DSColumn>
);

function DetailedMember({ member }: { member: ChatChannelMember }) {
  const tag = useMemberTag(member);
  const { user_id: id, user } = member;
  const lastActive = user?.last_active
    ? formatDistanceToNow(user.last_active, { addSuffix: true })
    : 'Unknown';
  return (
    <DSRow style={styles.member}>
      <CommunityAvatar name={nameOf(member)} />
      <View style={styles.details}>
        <DSRow style={styles.line}>
          <DSText typography="p2Regular" numberOfLines={1}>
            {nameOf(member)}
          </DSText>
          <DSText typography="p3Light" numberOfLines={1} onPress={() => copy(id)}>
            {id}
          </DSText>
        </DSRow>
        <DSRow style={styles.line}>
          <DSText typography="p3Light" color="textSecondary">
            {`${t('community-chat.chat-room-info.last-activity')}: ${lastActive}`}
          </DSText>
          {tag ? <ChatUserTypeTag tag={tag} /> : null}
        </DSRow>
      </View>
    </DSRow>
  );
}

const styles = StyleSheet.create({
  details: { flex: 1 },
  line: { alignItems: 'center', gap: DSGrid[8], justifyContent: 'space-between' },
  list: { flexShrink: 1 },
  member: { alignItems: 'center', gap: DSGrid[8], paddingVertical: DSGrid[6] },
  page: { flexShrink: 1, gap: DSGrid[8] },
});
