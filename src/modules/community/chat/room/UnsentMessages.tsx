import { DSGrid, DSMessage, DSText } from 'design-system';
import { useEffect, useMemo } from 'react';
import { StyleSheet, View } from 'react-native';

import type { ChatMessage } from '~/shared/community-chat/chat-records';
import {
  messageSettled,
  messageTriedAgain,
  selectUnsentMessages,
  type UnsentMessage,
} from '~/store/slices/community-chat';
import { useAppDispatch, useAppSelector } from '~/store/store';
import '~/translations/en/community-chat';
import { t } from '~/translations/i18n';

import { MessageText } from './MessageText';
import { useSendMessage } from './use-send-message';

interface Props {
  channelId: string;
  /** The messages that have reached the chat. */
  messages: readonly ChatMessage[];
  show: (message: ChatMessage) => void;
}

/** Shows the member's own messages that haven't reached the chat yet. */
export function UnsentMessages({ channelId, messages, show }: Props) {
  const dispatch = useAppDispatch();
  const send = useSendMessage(channelId, show);
  const unsent = useAppSelector(selectUnsentMessages(channelId));
  const arrivedIds = useMemo(() => new Set(messages.map(({ id }) => id)), [messages]);

  useEffect(() => {
    // If the response to a message was lost, the message may still have arrived.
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

interface UnsentProps {
  message: UnsentMessage;
  onRetry: () => void;
  onGiveUp: () => void;
}

const UnsentBubble = ({ message: { text, isSending }, onRetry, onGiveUp }: UnsentProps) => (
  <View style={styles.message}>
    <View style={styles.bubble}>
      <DSMessage isSelf isLight onPress={isSending ? undefined : onRetry}>
        <MessageText text={text} />
      </DSMessage>
    </View>
    <View style={styles.notes}>
      <DSText
        typography="p4Light"
        color={isSending ? 'textTertiary' : 'textFailure'}
        accessibilityRole={isSending ? 'text' : 'alert'}
        onPress={isSending ? undefined : onRetry}
      >
        {isSending ? t('community-chat.message.sending') : t('community-chat.message.not-sent')}
      </DSText>
      {isSending ? null : (
        <DSText typography="p4Light" accessibilityRole="button" onPress={onGiveUp}>
          {t('community-chat.message.deleteMessage')}
        </DSText>
      )}
    </View>
  </View>
);

const styles = StyleSheet.create({
  bubble: { opacity: 0.7 },
  message: { gap: DSGrid[4], paddingVertical: DSGrid[4] },
  notes: { alignItems: 'flex-end', gap: DSGrid[4], paddingHorizontal: DSGrid[16] },
});
