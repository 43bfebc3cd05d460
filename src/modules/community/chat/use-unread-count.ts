import { useChatEvents } from '~/shared/community-chat/use-chat-query';
import { useStreamConnection } from '~/shared/community-chat/use-stream-connection';

import { useAllocatedChatChannel } from './use-allocated-chat-channel';

/** Returns the number of unread messages in the member's support group, or `undefined` if it isn't known. */
export function useUnreadCount(): number | undefined {
  useStreamConnection();
  const { data: channel, refetch } = useAllocatedChatChannel();
  useChatEvents(({ type }) => {
    if (type !== 'connection.changed') refetch();
  });
  return channel?.unread;
}
