import { useCallback, useEffect, useMemo, useRef, useState } from 'react';

import type { ChatMessage } from '~/shared/community-chat/chat-records';
import { communityChatClient } from '~/shared/community-chat/community-chat-client';
import { useChatEvents, useChatQuery } from '~/shared/community-chat/use-chat-query';

const PAGE = 50;
/** So many are there at once when the room opens; whoever missed more begins with the newest. */
const MOST_UNREAD = 200;

/** Each message once, in the newest form that came, and the newest message last. */
function join(messages: readonly ChatMessage[]): ChatMessage[] {
  const byId = new Map(messages.map((message) => [message.id, message]));
  /** What was deleted or changed since is gone from the answers that quote it, too. */
  const renewQuote = (message: ChatMessage): ChatMessage => {
    const quoted = message.quoted && byId.get(message.quoted.id);
    return quoted && quoted.text !== message.quoted?.text ? { ...message, quoted } : message;
  };
  return [...byId.values()].map(renewQuote).sort((one, other) => one.sent_at.localeCompare(other.sent_at));
}

/** What is said in a channel. `room` is for `Loaded`. */
export function useMessages(channelId: string) {
  const [earlierPages, setEarlierPages] = useState<ChatMessage[][]>([]);
  const [news, setNews] = useState<ChatMessage[]>([]);
  const show = useCallback((message: ChatMessage) => setNews((held) => [...held, message]), []);
  useChatEvents((event) => {
    if (event.type === 'message' && event.message.channel_id === channelId) show(event.message);
  });

  /** When the first message was sent that the member sees. */
  const shownSince = useRef<string>(undefined);
  const query = useChatQuery(channelId, async (client, id) => {
    const [channel, lastPage] = await Promise.all([client.getChannel(id), client.getMessages(id)]);
    const pages = [lastPage];
    const since = shownSince.current ?? (channel.unread <= MOST_UNREAD ? channel.read_until : undefined);
    // More than a page may have been missed, and after a lost connection all that is shown may have changed.
    while (since && pages[0]!.length === PAGE && pages[0]![0]!.sent_at > since) {
      pages.unshift(await client.getMessages(id, pages[0]![0]!.sent_at));
    }
    return { channel, pages, formerNews: news.length };
  });
  const { currentData } = query;
  const room = useMemo(() => {
    if (!currentData) return undefined;
    const { channel, pages, formerNews } = currentData;
    const firstPage = earlierPages[0] ?? pages[0]!;
    const hasEarlier = firstPage.length === PAGE;
    const start = hasEarlier ? firstPage[0]!.sent_at : '';
    // News may have come before the answer: they are newer all the same, unless they had come before the question.
    const newest = news.slice(formerNews);
    // Those of a message further up wait for its page.
    const messages = join([...earlierPages.flat(), ...pages.flat(), ...newest]).filter(
      ({ sent_at }) => sent_at >= start,
    );
    return { channel, messages, hasEarlier };
  }, [currentData, earlierPages, news]);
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
