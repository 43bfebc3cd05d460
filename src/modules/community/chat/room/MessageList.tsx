import {
  DSButton,
  DSColors,
  DSDefaultScreenHorizontalPadding,
  DSGrid,
  DSRow,
  DSScreenColumn,
  DSText,
} from 'design-system';
import { format, isSameDay } from 'date-fns';
import { Fragment, useRef, type ReactNode } from 'react';
import { ScrollView, StyleSheet, View, type LayoutChangeEvent } from 'react-native';

import type { ChatMessage } from '~/shared/community-chat/chat-records';
import '~/translations/en/community-chat';
import { t } from '~/translations/i18n';

import { MessageBubble } from './MessageBubble';
import { useAttempt } from './use-attempt';
import { useReadingPlace } from './use-reading-place';

interface Props {
  messages: readonly ChatMessage[];
  /** Id of the message below the "New" line. */
  firstUnreadId?: string;
  /** When the member wrote their newest unsent message. */
  lastWrittenAt?: string;
  userId?: string;
  isCoach: boolean;
  hasEarlier: boolean;
  loadEarlier: () => Promise<void>;
  onOpenMenu: (message: ChatMessage) => void;
  onEndInView: (isInView: boolean) => void;
  /** The member's unsent messages. */
  children: ReactNode;
}

/** Shows the messages of a chat. Opens at the first unread message, or at the end if there is none. */
export function MessageList({
  messages,
  firstUnreadId,
  lastWrittenAt,
  userId,
  isCoach,
  hasEarlier,
  loadEarlier,
  onOpenMenu,
  onEndInView,
  children,
}: Props) {
  const attempt = useAttempt();
  const place = useReadingPlace({
    firstId: messages[0]?.id,
    lastWrittenAt,
    opensAtEnd: firstUnreadId === undefined,
    onEndInView,
  });
  const shownUnreadId = useRef<string>(undefined);
  const showFirstUnread = ({ nativeEvent: { layout } }: LayoutChangeEvent) => {
    // On phones, `onLayout` also runs when earlier messages are added above this line. Scrolling then would
    // move the messages that the member is reading.
    if (shownUnreadId.current === firstUnreadId) return;
    shownUnreadId.current = firstUnreadId;
    place.ref.current?.scrollTo({ y: layout.y, animated: false });
  };

  return (
    <ScrollView
      {...place}
      testID="chat-messages"
      keyboardShouldPersistTaps="handled"
      style={styles.list}
      contentContainerStyle={styles.content}
    >
      {hasEarlier ? (
        <DSButton
          variant="tertiary"
          size="s"
          text={t('community-chat.message.earlier')}
          onPress={() => attempt(loadEarlier)}
        />
      ) : null}
      {messages.map((message, index) => {
        const before = messages[index - 1];
        const isNewDay = !before || !isSameDay(before.sent_at, message.sent_at);
        return (
          <Fragment key={message.id}>
            {isNewDay ? <ChatInlineDateSeparator date={message.sent_at} /> : null}
            {message.id === firstUnreadId ? (
              <View onLayout={showFirstUnread} style={styles.unread}>
                <DSText typography="p4Regular">{t('community-chat.message.unread')}</DSText>
              </View>
            ) : null}
            <MessageBubble
              message={message}
              isOwn={message.user.id === userId}
              isViewerCoach={isCoach}
              hasAvatar={messages[index + 1]?.user.id !== message.user.id}
              onOpenMenu={onOpenMenu}
            />
          </Fragment>
        );
      })}
      {children}
    </ScrollView>
  );
}

const ChatInlineDateSeparator = ({ date }: { date: string }) => (
  <DSRow style={styles.day}>
    <View style={styles.rule} />
    <DSText typography="p2Regular" color="textTertiary">
      {format(date, 'MMM d')}
    </DSText>
    <View style={styles.rule} />
  </DSRow>
);

const styles = StyleSheet.create({
  content: { ...DSScreenColumn, flexGrow: 1, justifyContent: 'flex-end', paddingVertical: DSGrid[16] },
  day: {
    alignItems: 'center',
    gap: 10,
    paddingHorizontal: DSDefaultScreenHorizontalPadding,
    paddingVertical: DSGrid[16],
  },
  list: { flex: 1 },
  rule: { backgroundColor: DSColors.borderSecondary, flex: 1, height: 1 },
  unread: {
    alignSelf: 'center',
    backgroundColor: DSColors.surfaceQuaternary,
    borderRadius: 8,
    paddingHorizontal: DSGrid[8],
    paddingVertical: DSGrid[2],
  },
});
