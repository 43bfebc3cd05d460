import { DSBorderRadius, DSColorPalette, DSColors, DSGrid, DSRow, DSText, Touchable } from 'design-system';
import { format } from 'date-fns';
import { memo, type ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

import { StreamChatRole, type ChatMessage } from '~/shared/community-chat/chat-records';
import type { UnsentMessage } from '~/store/slices/community-chat';
import '~/translations/en/community-chat';
import { t } from '~/translations/i18n';

import { CommunityAvatar } from '../../posts/CommunityAvatar';
import { ChatUserTypeTag } from '../ChatUserTypeTag';
import { MessageReactions, messageReactionTypes } from './message-reactions';

interface Props {
  message: ChatMessage;
  isOwn: boolean;
  /** Coaches see when something was written. */
  isSeenByCoach: boolean;
  /** Beside the last message of a run from one sender. */
  hasAvatar: boolean;
  onOpenMenu: (message: ChatMessage) => void;
}

export const MessageBubble = memo(function MessageBubble({
  message,
  isOwn,
  isSeenByCoach,
  hasAvatar,
  onOpenMenu,
}: Props) {
  const name = message.user.name ?? t('community-chat.message.anonymous');
  const isFromCoach = !isOwn && message.user.role === StreamChatRole.NutritionCoach;
  const notes = [
    hasAvatar && !isOwn ? name : '',
    isSeenByCoach ? format(message.sent_at, 'HH:mm') : '',
    message.is_edited && !message.is_deleted ? t('community-chat.message.edited') : '',
    message.is_pinned ? t('community-chat.message.pinned') : '',
  ].filter(Boolean);

  return (
    <View style={[styles.row, isOwn && styles.ownRow]}>
      {isOwn ? null : (
        <View style={styles.avatar}>
          {hasAvatar ? (
            <CommunityAvatar
              size={32}
              name={name}
              image={message.user.image ? { uri: message.user.image } : undefined}
            />
          ) : null}
        </View>
      )}
      <View style={[styles.column, isOwn && styles.ownColumn]}>
        <Reactions message={message} />
        <Touchable
          accessibilityRole="button"
          accessibilityHint={t('community-chat.message.actions')}
          disabled={message.is_deleted}
          onPress={() => onOpenMenu(message)}
          onLongPress={() => onOpenMenu(message)}
          style={[styles.bubble, isOwn && styles.ownBubble]}
        >
          {message.quoted ? <Quote name={message.quoted.user.name}>{message.quoted.text}</Quote> : null}
          <DSText
            typography="p2Light"
            isItalic={message.is_deleted}
            color={message.is_deleted ? 'textTertiary' : 'textPrimary'}
          >
            {message.is_deleted ? t('community-chat.message.deleted') : message.text}
          </DSText>
        </Touchable>
        {notes.length > 0 || isFromCoach ? (
          <DSRow style={styles.notes}>
            {isFromCoach ? <ChatUserTypeTag tag={t('community-chat.profile.coach')} /> : null}
            <DSText typography="p4Light" color="textTertiary">
              {notes.join(' · ')}
            </DSText>
          </DSRow>
        ) : null}
      </View>
    </View>
  );
});

export const Quote = ({ name, children }: { name?: string; children: ReactNode }) => (
  <View style={styles.quote}>
    <DSText typography="p4Regular">{name ?? t('community-chat.message.anonymous')}</DSText>
    <DSText typography="p4Light" numberOfLines={2}>
      {children}
    </DSText>
  </View>
);

function Reactions({ message: { reactions } }: { message: ChatMessage }) {
  const given = messageReactionTypes.flatMap((type) => {
    const users = reactions.filter((reaction) => reaction.type === type).map(({ user }) => user.name);
    return users.length > 0 ? [{ type, users }] : [];
  });
  if (given.length === 0) return null;
  const names = given.flatMap(({ users }) => users).join(', ');
  return (
    <DSRow
      accessible
      accessibilityLabel={t('community-chat.message.reacted', { names })}
      style={styles.reactions}
    >
      {given.map(({ type, users }) => (
        <DSText key={type} typography="p3Regular">
          {`${MessageReactions[type]}${users.length > 1 ? ` ${users.length}` : ''}`}
        </DSText>
      ))}
    </DSRow>
  );
}

interface UnsentProps {
  message: UnsentMessage;
  onRetry: () => void;
  onGiveUp: () => void;
}

/** Nobody else sees it yet. */
export const UnsentBubble = ({ message, onRetry, onGiveUp }: UnsentProps) => (
  <View style={[styles.row, styles.ownRow]}>
    <View style={[styles.column, styles.ownColumn]}>
      <Touchable
        accessibilityRole="button"
        disabled={message.isSending}
        onPress={onRetry}
        style={[styles.bubble, styles.ownBubble, styles.unsent]}
      >
        <DSText typography="p2Light">{message.text}</DSText>
      </Touchable>
      <DSText
        typography="p4Light"
        color={message.isSending ? 'textTertiary' : 'textFailure'}
        accessibilityRole={message.isSending ? 'text' : 'alert'}
      >
        {message.isSending ? t('community-chat.message.sending') : t('community-chat.message.not-sent')}
      </DSText>
      {message.isSending ? null : (
        <DSText typography="p4Light" accessibilityRole="button" onPress={onGiveUp}>
          {t('community-chat.message.deleteMessage')}
        </DSText>
      )}
    </View>
  </View>
);

const styles = StyleSheet.create({
  avatar: { width: 32 },
  bubble: {
    backgroundColor: DSColors.surfacePrimary,
    borderColor: DSColors.borderSecondary,
    borderRadius: DSBorderRadius[16],
    borderWidth: 1,
    gap: DSGrid[4],
    paddingHorizontal: DSGrid[12],
    paddingVertical: DSGrid[8],
  },
  column: { alignItems: 'flex-start', flexShrink: 1, gap: DSGrid[4], maxWidth: '80%' },
  notes: { alignItems: 'center', gap: DSGrid[4] },
  ownBubble: { backgroundColor: DSColorPalette.decorative.orange[100], borderColor: 'transparent' },
  ownColumn: { alignItems: 'flex-end' },
  ownRow: { justifyContent: 'flex-end' },
  quote: {
    backgroundColor: DSColors.surfaceTertiary,
    borderRadius: DSBorderRadius[8],
    padding: DSGrid[8],
  },
  reactions: {
    backgroundColor: DSColors.surfacePrimary,
    borderRadius: DSBorderRadius[16],
    gap: DSGrid[8],
    paddingHorizontal: DSGrid[8],
  },
  row: { alignItems: 'flex-end', flexDirection: 'row', gap: DSGrid[8], paddingVertical: DSGrid[4] },
  unsent: { opacity: 0.7 },
});
