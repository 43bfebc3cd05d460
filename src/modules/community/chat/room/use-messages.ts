import { useCallback, useEffect, useMemo, useRef, useState } from 'react';

import type { ChatMessage } from '~/shared/community-chat/chat-records';
import { communityChatClient } from '~/shared/community-chat/community-chat-client';
import { useChatEvents, useChatQuery } from '~/shared/community-chat/use-chat-query';

const PAGE = 50;
/**
 * Maximum number of unread messages that are loaded when the room opens. If there are more, only the newest
 * page is loaded.
 */
const MOST_UNREAD = 200;

/** Returns each message once, in its latest version. The newest message is last. */
function join(messages: readonly ChatMessage[]): ChatMessage[] {
  const byId = new Map(messages.map((message) => [message.id, message]));
  /** Updates the quote in a reply if the quoted message was changed or deleted. */
  const renewQuote = (message: ChatMessage): ChatMessage => {
    const quoted = message.quoted && byId.get(message.quoted.id);
    return quoted && quoted.text !== message.quoted?.text ? { ...message, quoted } : message;
  };
  return [...byId.values()].map(renewQuote).sort((one, other) => one.sent_at.localeCompare(other.sent_at));
}

/** Loads the messages of a channel and keeps them up to date. Pass `room` to `Loaded`. */
export function useMessages(channelId: string) {
  const [earlierPages, setEarlierPages] = useState<ChatMessage[][]>([]);
  const [liveMessages, setLiveMessages] = useState<ChatMessage[]>([]);
  const show = useCallback((message: ChatMessage) => setLiveMessages((held) => [...held, message]), []);
  useChatEvents((event) => {
    if (event.type === 'message' && event.message.channel_id === channelId) show(event.message);
  });

  /** When the earliest message in the room's list was sent. */
  const shownSince = useRef<string>(undefined);
  const query = useChatQuery(channelId, async (client, id) => {
    const [channel, lastPage] = await Promise.all([client.getChannel(id), client.getMessages(id)]);
    const pages = [lastPage];
    const since = shownSince.current ?? (channel.unread <= MOST_UNREAD ? channel.read_until : undefined);
    // Loads further pages if needed: the member may have missed more than one page. After a lost connection,
    // any message in the list may have changed.
    while (since && pages[0]!.length === PAGE && pages[0]![0]!.sent_at > since) {
      pages.unshift(await client.getMessages(id, pages[0]![0]!.sent_at));
    }
    return { channel, pages, liveMessagesAtRequest: liveMessages.length };
  });
  const { currentData } = query;
  const room = useMemo(() => {
    if (!currentData) return undefined;
    const { channel, pages, liveMessagesAtRequest } = currentData;
    const firstPage = earlierPages[0] ?? pages[0]!;
    const hasEarlier = firstPage.length === PAGE;
    const start = hasEarlier ? firstPage[0]!.sent_at : '';
    // Adds only the live messages received since the request was sent. The pages contain the earlier ones.
    const newest = liveMessages.slice(liveMessagesAtRequest);
    // Leaves out changed messages from pages that aren't loaded yet.
    const messages = join([...earlierPages.flat(), ...pages.flat(), ...newest]).filter(
      ({ sent_at }) => sent_at >= start,
    );
    return { channel, messages, hasEarlier };
  }, [currentData, earlierPages, liveMessages]);
  const first = room?.messages[0]?.sent_at;
  useEffect(() => {
    shownSince.current = first;
  }, [first]);

  const loadEarlier = async () => {
    const page = await communityChatClient.client.getMessages(channelId, room?.messages[0]?.sent_at);
    setEarlierPages([page, ...earlierPages]);
  };
  return { room: { ...query, currentData: room }, show, loadEarlier };
}

export type ChatRoom = NonNullable<ReturnType<typeof useMessages>['room']['currentData']>;
