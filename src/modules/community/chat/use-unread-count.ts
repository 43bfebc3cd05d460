import { useFocusEffect } from '@react-navigation/native';
import { useCallback, useState } from 'react';

import { useAllocatedChatChannel } from './use-allocated-chat-channel';
import { useStreamConnection } from '~/shared/community-chat/use-stream-connection';

/** How many messages of the member's support group are new, while the caller's screen is in view. */
export function useUnreadCount(): number {
  const { client } = useStreamConnection();
  const channel = useAllocatedChatChannel({ client });
  const channelId = channel?.id;
  const [count, setCount] = useState(0);

  useFocusEffect(
    useCallback(() => {
      if (!channelId) return;
      let isCurrent = true;
      const read = () =>
        void client.getChannel(channelId).then(
          ({ unread }) => isCurrent && setCount(unread),
          () => undefined,
        );
      read();
      const stop = client.listen((event) => {
        const isElsewhere = event.type === 'message' && event.message.channel_id !== channelId;
        // What was said while the connection was lost is told by no event.
        const isLost = event.type === 'connection.changed' && !event.online;
        if (!isElsewhere && !isLost) read();
      });
      return () => {
        isCurrent = false;
        stop();
      };
    }, [client, channelId]),
  );
  return count;
}
