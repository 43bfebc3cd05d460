import { useEffect, useState } from 'react';

import type { ChatClient } from '~/shared/community-chat/chat-client';
import type { ChatChannel } from '~/shared/community-chat/chat-records';
import { useCommunityChatAccessState } from '~/shared/community-chat/use-community-chat-access-state';
import { useIsStreamChatConnected } from '~/shared/community-chat/use-stream-connection';

/** The member's support group; coaches have many, and choose. */
export function useAllocatedChatChannel({ client }: { client: ChatClient }): ChatChannel | undefined {
  const isConnected = useIsStreamChatConnected(client);
  const { chatUserStatus, chatUserType, isLoading } = useCommunityChatAccessState();
  const mayHaveOne = !isLoading && chatUserStatus === 'ALLOCATED' && chatUserType !== 'COACH';
  const [channel, setChannel] = useState<ChatChannel>();

  useEffect(() => {
    if (!isConnected || !mayHaveOne) return;
    let isCurrent = true;
    client.queryChannels({ disabled: false, limit: 1 }).then(
      ([found]) => {
        // The same channel stays the same object, and the screens built on it stay as they are.
        if (isCurrent) setChannel((held) => (held && held.id === found?.id ? held : found));
      },
      () => undefined,
    );
    return () => {
      isCurrent = false;
    };
  }, [client, isConnected, mayHaveOne]);

  return mayHaveOne ? channel : undefined;
}
