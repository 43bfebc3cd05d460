import { useEffect, useEffectEvent } from 'react';

import { useNewestAnswer } from '~/services/base/use-newest-answer';

import type { ChatClient, ChatEvent } from './chat-client';
import { communityChatClient } from './community-chat-client';
import { useChatStatus, useIsStreamChatConnected } from './use-stream-connection';

/**
 * Sends a request to the chat once the member is connected. Repeats it when `question` changes, and when a
 * lost connection is back. The result can be passed to `Loaded`.
 */
export function useChatQuery<Answer>(
  question: string | undefined,
  ask: (client: ChatClient, question: string) => Promise<Answer>,
) {
  const { client } = communityChatClient;
  const status = useChatStatus(client);
  const isConnected = useIsStreamChatConnected(client);
  const query = useNewestAnswer(question, (asked) => ask(client, asked), isConnected);
  const refetch = () => {
    client.reconnectNow();
    query.refetch();
  };
  return status === 'failed' ? { ...query, isFetching: false, error: status, refetch } : query;
}

/** Calls `onEvent` for each event of the chat while the component is mounted. */
export function useChatEvents(onEvent: (event: ChatEvent) => void) {
  const { client } = communityChatClient;
  const hear = useEffectEvent(onEvent);
  useEffect(() => client.listen((event) => hear(event)), [client]);
}
