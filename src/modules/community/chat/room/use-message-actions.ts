import { useEffect, useRef } from 'react';

import { copyText } from '~/platform/clipboard';
import { showAlert } from '~/platform/dialogs';
import type { ChatMessage, ChatReaction } from '~/shared/community-chat/chat-records';
import { communityChatClient } from '~/shared/community-chat/community-chat-client';
import { useMessage } from '~/shared/messages/use-message';
import '~/translations/en/community-chat';
import { t } from '~/translations/i18n';

import type { MessageAction } from './message-actions';
import type { MessageReaction } from './message-reactions';
import type { MessageContext } from './MessageInput';
import { useAttempt } from './use-attempt';

/** Returns functions that carry out what the member chooses in a message's menu. */
export function useMessageActions(
  messages: readonly ChatMessage[],
  show: (message: ChatMessage) => void,
  setContext: (context: MessageContext) => void,
  markUnread: (message: ChatMessage) => Promise<void>,
) {
  const { client } = communityChatClient;
  const { showToast } = useMessage();
  const attempt = useAttempt();
  const newest = useRef(messages);
  useEffect(() => {
    newest.current = messages;
  }, [messages]);
  /** Runs a request and shows the message that the chat returns. */
  const change = (work: () => Promise<ChatMessage>) => attempt(async () => show(await work()));
  /** Asks the member to confirm an action that can't be undone. */
  const ask = (kind: 'delete' | 'flag', carryOut: () => unknown) =>
    showAlert({
      title: t(`community-chat.message.${kind}-alert.title`),
      message: t(`community-chat.message.${kind}-alert.body`),
      buttons: [
        { text: t('community-chat.message.cancel') },
        { text: t(`community-chat.message.${kind}-alert.action`), onPress: () => void carryOut() },
      ],
    });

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
      case 'flagMessage': {
        const flag = async () => {
          await client.flagMessage(message.id);
          showToast(t('community-chat.message.flagged'), { messageType: 'TOAST-TOP' });
        };
        return ask('flag', () => attempt(flag));
      }
      case 'pinMessage':
      case 'unpinMessage':
        return void change(() => client.pinMessage(message.id, action === 'pinMessage'));
      case 'deleteMessage':
        return ask('delete', () => change(() => client.deleteMessage(message.id)));
    }
  };

  /**
   * Shows the change at once. If the request fails, restores only the member's own reaction, because the
   * message itself may have changed meanwhile.
   */
  const react = (message: ChatMessage, type: MessageReaction, isGiven: boolean) => {
    const user = { id: client.userId ?? '', name: t('community-chat.profile.self'), role: 'user' };
    const isOwn = (one: ChatReaction) => one.type === type && one.user.id === user.id;
    const showOwn = (own: ChatReaction[]) => {
      const shown = newest.current.find(({ id }) => id === message.id) ?? message;
      show({ ...shown, reactions: [...shown.reactions.filter((one) => !isOwn(one)), ...own] });
    };
    showOwn(isGiven ? [{ type, user }] : []);
    void change(() =>
      client.react(message.id, type, isGiven).catch((error: unknown) => {
        showOwn(message.reactions.filter(isOwn));
        throw error;
      }),
    );
  };
  return { act, react };
}
