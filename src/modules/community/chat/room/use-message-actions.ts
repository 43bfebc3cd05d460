import { useCallback } from 'react';

import { copyText } from '~/platform/clipboard';
import type { ChatMessage } from '~/shared/community-chat/chat-records';
import { communityChatClient } from '~/shared/community-chat/community-chat-client';
import { useMessage } from '~/shared/messages/use-message';
import '~/translations/en/community';
import { t } from '~/translations/i18n';

import type { MessageAction } from './message-actions';
import type { MessageReaction } from './message-reactions';
import type { MessageContext } from './MessageInput';

/** Returns what carries out what the member chose in the menu of a message. */
export function useMessageActions(
  show: (messages: ChatMessage[]) => void,
  setContext: (context: MessageContext) => void,
  markUnread: (message: ChatMessage) => Promise<void>,
) {
  const { client } = communityChatClient;
  const { showToast } = useMessage();

  /** Shows the message as the chat has it then; a failure is said, and nothing has changed. */
  const attempt = useCallback(
    async (work: () => Promise<unknown>) => {
      try {
        const answer = await work();
        if (answer && typeof answer === 'object' && 'sent_at' in answer) show([answer as ChatMessage]);
      } catch {
        const body = t('community.group.generic-error-message');
        showToast(body, { messageType: 'TOAST-TOP' });
      }
    },
    [showToast, show],
  );

  const act = (message: ChatMessage, action: MessageAction) => {
    switch (action) {
      case 'quotedReply':
      case 'editMessage':
        return setContext({ kind: action, message });
      case 'copyMessage':
        return void attempt(() => copyText(message.text));
      case 'copyUsername':
        return void attempt(() => copyText(message.user.id));
      case 'markUnread':
        return void attempt(() => markUnread(message));
      case 'flagMessage':
        return void attempt(() => client.flagMessage(message.id));
      case 'pinMessage':
      case 'unpinMessage':
        return void attempt(() => client.pinMessage(message.id, action === 'pinMessage'));
      case 'deleteMessage':
        return void attempt(() => client.deleteMessage(message.id));
    }
  };

  /** Shows at once, and is taken back when the chat refuses. */
  const react = (message: ChatMessage, type: MessageReaction, isGiven: boolean) => {
    const user = { id: client.userId ?? '', role: 'user' };
    const others = message.reactions.filter((one) => one.type !== type || one.user.id !== user.id);
    show([{ ...message, reactions: isGiven ? [...others, { type, user }] : others }]);
    void attempt(() =>
      client.react(message.id, type, isGiven).catch((error: unknown) => {
        show([message]);
        throw error;
      }),
    );
  };
  return { act, react };
}
