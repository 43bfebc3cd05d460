import { DSButton, DSColors, DSDefaultScreenHorizontalPadding, DSGrid, DSRow, DSText } from 'design-system';
import { format, isSameDay } from 'date-fns';
import { Fragment, useRef, type ReactNode } from 'react';
import { ScrollView, StyleSheet, View, type LayoutChangeEvent } from 'react-native';

import type { ChatMessage } from '~/shared/community-chat/chat-records';
import '~/translations/en/community-chat';
import { t } from '~/translations/i18n';

import { MessageBubble } from './MessageBubble';

/** So near to the end, the member follows the talk. */
const FOLLOWING = 120;

interface Props {
  messages: readonly ChatMessage[];
  /** Where the unread ones began when the room was opened. */
  firstUnreadId?: string;
  userId?: string;
  isCoach: boolean;
  hasEarlier: boolean;
  loadEarlier: () => Promise<void>;
  onOpenMenu: (message: ChatMessage) => void;
  /** What nobody has got yet. */
  children: ReactNode;
}

/** Opens at the first unread message, or at the end, where it then stays. */
export function MessageList({
  messages,
  firstUnreadId,
  userId,
  isCoach,
  hasEarlier,
  loadEarlier,
  onOpenMenu,
  children,
}: Props) {
  const list = useRef<ScrollView>(null);
  const place = useRef({ offset: 0, height: 0, content: 0, isOpening: true, isLoadingEarlier: false });

  const isAtEnd = () => place.current.content - place.current.offset - place.current.height < FOLLOWING;
  const keepPlace = (_width: number, content: number) => {
    const { current } = place;
    const grown = content - current.content;
    if (current.isLoadingEarlier) {
      current.isLoadingEarlier = false;
      list.current?.scrollTo({ y: current.offset + grown, animated: false });
    } else if (current.isOpening ? !firstUnreadId : isAtEnd()) {
      list.current?.scrollToEnd({ animated: false });
    }
    current.content = content;
    if (messages.length > 0) current.isOpening = false;
  };
  const showFirstUnread = ({ nativeEvent }: LayoutChangeEvent) =>
    list.current?.scrollTo({ y: nativeEvent.layout.y, animated: false });

  return (
    <ScrollView
      ref={list}
      testID="chat-messages"
      keyboardShouldPersistTaps="handled"
      onContentSizeChange={keepPlace}
      onLayout={({ nativeEvent }) => {
        // A keyboard takes its room from the end.
        const isFollowing = place.current.height > 0 && isAtEnd();
        place.current.height = nativeEvent.layout.height;
        if (isFollowing) list.current?.scrollToEnd({ animated: false });
      }}
      onScroll={({ nativeEvent }) => {
        place.current.offset = nativeEvent.contentOffset.y;
      }}
      scrollEventThrottle={16}
      style={styles.list}
      contentContainerStyle={styles.content}
    >
      {hasEarlier ? (
        <DSButton
          variant="tertiary"
          size="s"
          text={t('community-chat.message.earlier')}
          onPress={() => {
            place.current.isLoadingEarlier = true;
            return loadEarlier();
          }}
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
              isSeenByCoach={isCoach}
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
  content: { flexGrow: 1, justifyContent: 'flex-end', padding: DSDefaultScreenHorizontalPadding },
  day: { alignItems: 'center', gap: 10, paddingVertical: DSGrid[16] },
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
