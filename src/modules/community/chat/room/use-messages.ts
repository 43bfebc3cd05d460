import { useCallback, useEffect, useState } from 'react';

import { communityChatClient } from '~/shared/community-chat/community-chat-client';
import type { ChatChannel, ChatMessage } from '~/shared/community-chat/chat-records';

const PAGE = 50;

interface Room {
  channel: ChatChannel;
  messages: ChatMessage[];
  hasEarlier: boolean;
}

/** Puts messages in their place, the newest last; a newer form of one takes the place of the older. */
function join(held: readonly ChatMessage[], arrived: readonly ChatMessage[]): ChatMessage[] {
  const byId = new Map([...held, ...arrived].map((message) => [message.id, message]));
  return [...byId.values()].sort((one, other) => one.sent_at.localeCompare(other.sent_at));
}

/** What is said in a channel. */
export function useMessages(channelId: string) {
  const { client } = communityChatClient;
  const [room, setRoom] = useState<Room>();

  const show = useCallback((arrived: readonly ChatMessage[]) => {
    setRoom((held) => held && { ...held, messages: join(held.messages, arrived) });
  }, []);

  useEffect(() => {
    let isCurrent = true;
    let early: ChatMessage[] = [];
    const stop = client.listen((event) => {
      if (event.type !== 'message' || event.message.channel_id !== channelId) return;
      early = [...early, event.message];
      show([event.message]);
    });
    Promise.all([client.getChannel(channelId), client.getMessages(channelId)]).then(
      ([channel, messages]) => {
        if (!isCurrent) return;
        // What came since it was asked for is newer.
        setRoom({ channel, messages: join(messages, early), hasEarlier: messages.length === PAGE });
      },
      () => undefined,
    );
    return () => {
      isCurrent = false;
      stop();
    };
  }, [client, channelId, show]);

  const loadEarlier = async () => {
    const earlier = await client.getMessages(channelId, room?.messages[0]?.sent_at).catch(() => undefined);
    if (!earlier) return;
    setRoom(
      (held) =>
        held && { ...held, messages: join(earlier, held.messages), hasEarlier: earlier.length === PAGE },
    );
  };

  return { room, show, loadEarlier };
}
