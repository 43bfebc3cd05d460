import { useIsFocused } from '@react-navigation/native';
import { useEffect, useEffectEvent, useRef, useState } from 'react';

import { useIsAppActive } from '~/platform/app-state/use-is-app-active';
import type { ChatMessage } from '~/shared/community-chat/chat-records';
import { communityChatClient } from '~/shared/community-chat/community-chat-client';
import { useChatQuery } from '~/shared/community-chat/use-chat-query';

import type { ChatRoom } from './use-messages';

/**
 * Marks all messages as read once the member reaches the end of the chat. If they leave before that, the
 * messages stay unread.
 */
export function useReading({ channel, messages }: ChatRoom, isEndInView: boolean) {
  const { client } = communityChatClient;
  const isAppActive = useIsAppActive();
  const isInView = useIsFocused() && isAppActive;
  /** True once the member has marked a message as unread. From then on, the room marks nothing as read. */
  const [hasMarkedUnread, setHasMarkedUnread] = useState(false);
  const until = isInView && isEndInView && !hasMarkedUnread ? messages.at(-1)?.sent_at : undefined;
  useChatQuery(until, async (_client, moment) => {
    await client.markRead(channel.id, moment);
    return moment;
  });

  const findUnread = (since: string) =>
    messages.find((one) => one.sent_at > since && one.user.id !== client.userId && !one.is_deleted)?.id;
  /**
   * Id of the first message that was new when the member last came to the room, or of the one that they
   * marked as unread.
   */
  const [firstUnreadId, setFirstUnreadId] = useState(() => findUnread(channel.read_until));
  const seenUntil = useRef(channel.read_until);
  const comeBack = useEffectEvent(() => setFirstUnreadId(findUnread(seenUntil.current)));
  useEffect(() => {
    if (isInView) comeBack();
  }, [isInView]);
  useEffect(() => {
    if (until) seenUntil.current = until;
  }, [until]);

  const markUnread = async (message: ChatMessage) => {
    await client.markUnread(message.id);
    setHasMarkedUnread(true);
    setFirstUnreadId(message.id);
  };
  return { firstUnreadId, markUnread };
}
