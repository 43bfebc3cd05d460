import { DSBorderRadius, DSColors, DSGrid, DSMessage, DSRow, DSText } from 'design-system';
import { format } from 'date-fns';
import { memo } from 'react';
import { StyleSheet, View } from 'react-native';

import { StreamChatRole, type ChatMessage } from '~/shared/community-chat/chat-records';
import '~/translations/en/community-chat';
import { t } from '~/translations/i18n';

import { CommunityAvatar } from '../../posts/CommunityAvatar';
import { ChatUserTypeTag } from '../ChatUserTypeTag';
import { MessageReactions, messageReactionTypes } from './message-reactions';
import { MessageText } from './MessageText';
import { withoutFormatting } from './read-formatting';

export const nameOfSender = ({ user }: Pick<ChatMessage, 'user'>) =>
  user.name ?? t('community-chat.message.anonymous');

interface Props {
  message: ChatMessage;
  isOwn: boolean;
  /** Whether the viewer is a coach. Coaches see when each message was sent. */
  isViewerCoach: boolean;
  /** True if the next message isn't from the same sender, or there is none. */
  hasAvatar: boolean;
  onOpenMenu: (message: ChatMessage) => void;
}

export const MessageBubble = memo(function MessageBubble({
  message,
  isOwn,
  isViewerCoach,
  hasAvatar,
  onOpenMenu,
}: Props) {
  const { quoted, user } = message;
  const name = nameOfSender(message);
  const notes = [
    hasAvatar && !isOwn ? name : '',
    isViewerCoach ? format(message.sent_at, 'HH:mm') : '',
    message.is_edited && !message.is_deleted ? t('community-chat.message.edited') : '',
    message.is_pinned ? t('community-chat.message.pinned') : '',
  ].filter(Boolean);
  const isFromCoach = !isOwn && user.role === StreamChatRole.NutritionCoach;

  return (
    <View style={styles.message}>
      {message.is_deleted ? null : <Reactions message={message} isOwn={isOwn} />}
      <DSMessage
        isSelf={isOwn}
        isLight
        onPress={message.is_deleted ? undefined : () => onOpenMenu(message)}
        accessibilityHint={t('community-chat.message.actions')}
        avatar={
          <View style={styles.avatar}>
            {hasAvatar ? (
              <CommunityAvatar
                size={AVATAR}
                name={name}
                image={user.image ? { uri: user.image } : undefined}
              />
            ) : null}
          </View>
        }
        quote={
          quoted && {
            title: nameOfSender(quoted),
            text: withoutFormatting(quoted.text) || t('community-chat.message.deleted'),
          }
        }
        footer={
          notes.length > 0 || isFromCoach ? (
            <DSRow style={styles.notes}>
              {isFromCoach ? <ChatUserTypeTag tag={t('community-chat.profile.coach')} /> : null}
              <DSText typography="p4Light" color="textTertiary">
                {notes.join(' · ')}
              </DSText>
            </DSRow>
          ) : null
        }
      >
        {message.is_deleted ? (
          <DSText typography="p2Light" isItalic color="textTertiary">
            {t('community-chat.message.deleted')}
          </DSText>
        ) : (
          <MessageText text={message.text} />
        )}
      </DSMessage>
    </View>
  );
});

function Reactions({ message: { reactions }, isOwn }: Pick<Props, 'message' | 'isOwn'>) {
  const given = messageReactionTypes.flatMap((type) => {
    const users = reactions.filter((reaction) => reaction.type === type).map(nameOfSender);
    return users.length > 0 ? [{ type, users }] : [];
  });
  if (given.length === 0) return null;
  const names = given.flatMap(({ users }) => users).join(', ');
  return (
    <DSRow
      accessible
      accessibilityLabel={t('community-chat.message.reacted', { names })}
      style={[styles.reactions, isOwn ? styles.onOwn : styles.onOthers]}
    >
      {given.map(({ type, users }) => (
        <DSText key={type} typography="p3Regular">
          {`${MessageReactions[type]}${users.length > 1 ? ` ${users.length}` : ''}`}
        </DSText>
      ))}
    </DSRow>
  );
}

const AVATAR = DSGrid[32];

const styles = StyleSheet.create({
  avatar: { width: AVATAR },
  message: { gap: DSGrid[4], paddingVertical: DSGrid[4] },
  notes: { alignItems: 'center', gap: DSGrid[4], paddingBottom: DSGrid[8], paddingHorizontal: DSGrid[12] },
  onOthers: { alignSelf: 'flex-start', marginLeft: DSGrid[16] + AVATAR + DSGrid[8] },
  onOwn: { alignSelf: 'flex-end', marginRight: DSGrid[16] },
  reactions: {
    backgroundColor: DSColors.surfacePrimary,
    borderRadius: DSBorderRadius[16],
    gap: DSGrid[8],
    paddingHorizontal: DSGrid[8],
  },
});
