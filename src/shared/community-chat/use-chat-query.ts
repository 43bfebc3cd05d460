import { useEffect, useEffectEvent } from 'react';

import { useNewestAnswer } from '~/services/base/use-newest-answer';

import type { ChatClient, ChatEvent } from './chat-client';
import { communityChatClient } from './community-chat-client';
import { useIsStreamChatConnected } from './use-stream-connection';

/** What the chat answers, as soon as the member is connected, and anew for every other question. For `Loaded`. */
export function useChatQuery<Answer>(
  question: string | undefined,
  ask: (client: ChatClient, question: string) => Promise<Answer>,
) {
  const { client } = communityChatClient;
  const isConnected = useIsStreamChatConnected(client);
  return useNewestAnswer(isConnected ? question : undefined, (asked) => ask(client, asked));
}

/** Hears what the chat tells while the caller is shown. */
export function useChatEvents(onEvent: (event: ChatEvent) => void) {
  const { client } = communityChatClient;
  const hear = useEffectEvent(onEvent);
  useEffect(() => client.listen((event) => hear(event)), [client]);
}
