import { useEffect, useMemo } from 'react';

import type { ChatMessage } from '~/shared/community-chat/chat-records';
import { messageSettled, messageTriedAgain, selectUnsentMessages } from '~/store/slices/community-chat';
import { useAppDispatch, useAppSelector } from '~/store/store';

import { UnsentBubble } from './MessageBubble';
import { useSendMessage } from './use-send-message';

interface Props {
  channelId: string;
  /** Those that have arrived. */
  messages: readonly ChatMessage[];
  show: (messages: ChatMessage[]) => void;
}

/** What the member has written that nobody has got yet. */
export function UnsentMessages({ channelId, messages, show }: Props) {
  const dispatch = useAppDispatch();
  const send = useSendMessage(channelId, show);
  const unsent = useAppSelector(selectUnsentMessages(channelId));
  const arrivedIds = useMemo(() => new Set(messages.map(({ id }) => id)), [messages]);

  useEffect(() => {
    // The answer to a message may get lost, though the message has arrived.
    for (const { id } of unsent) if (arrivedIds.has(id)) dispatch(messageSettled({ channelId, id }));
  }, [dispatch, channelId, unsent, arrivedIds]);

  return unsent
    .filter(({ id }) => !arrivedIds.has(id))
    .map((message) => (
      <UnsentBubble
        key={message.id}
        message={message}
        onRetry={() => {
          dispatch(messageTriedAgain({ channelId, id: message.id }));
          void send(message);
        }}
        onGiveUp={() => dispatch(messageSettled({ channelId, id: message.id }))}
      />
    ));
}
