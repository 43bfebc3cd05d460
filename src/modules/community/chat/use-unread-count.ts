import { useChatEvents } from '~/shared/community-chat/use-chat-query';
import { useStreamConnection } from '~/shared/community-chat/use-stream-connection';

import { useAllocatedChatChannel } from './use-allocated-chat-channel';

/** How many messages of the member's support group are new, once that is known. */
export function useUnreadCount(): number | undefined {
  useStreamConnection();
  const { data: channel, refetch } = useAllocatedChatChannel();
  useChatEvents(({ type }) => {
    if (type !== 'connection.changed') refetch();
  });
  return channel?.unread;
}
