import { useState } from 'react';

import type { ChatMessage } from '~/shared/community-chat/chat-records';
import { communityChatClient } from '~/shared/community-chat/community-chat-client';
import { useMessage } from '~/shared/messages/use-message';
import { draftChanged, messageWritten, selectDraft } from '~/store/slices/community-chat';
import { useAppDispatch, useAppSelector } from '~/store/store';
import '~/translations/en/community';
import { t } from '~/translations/i18n';
import { uuid } from '~/utils/uuid';

import type { MessageContext } from './MessageInput';
import { useSendMessage } from './use-send-message';

interface Options {
  channelId: string;
  show: (messages: ChatMessage[]) => void;
  context?: MessageContext;
  endContext: () => void;
}

/** The text in the field outlives the room, and a text that changes a message never mixes with it. */
export function useWriting({ channelId, show, context, endContext }: Options) {
  const dispatch = useAppDispatch();
  const { client } = communityChatClient;
  const { showToast } = useMessage();
  const send = useSendMessage(channelId, show);
  const draft = useAppSelector(selectDraft(channelId));
  const edited = context?.kind === 'editMessage' ? context.message : undefined;
  const [edit, setEdit] = useState<{ id: string; text: string }>();
  const editedText = edited && (edit?.id === edited.id ? edit.text : edited.text);

  const end = () => {
    setEdit(undefined);
    endContext();
  };
  const saveEdit = async (id: string, text: string) => {
    try {
      show([await client.editMessage(id, text)]);
      end();
    } catch {
      showToast(t('community.group.generic-error-message'), { messageType: 'TOAST-TOP' });
    }
  };

  return {
    text: editedText ?? draft,
    onChangeText: (text: string) =>
      edited ? setEdit({ id: edited.id, text }) : dispatch(draftChanged({ channelId, text })),
    onCancelContext: end,
    onSend: () => {
      if (edited && editedText !== undefined) return saveEdit(edited.id, editedText.trim());
      const message = { id: uuid(), text: draft.trim(), quotedId: context?.message.id };
      dispatch(messageWritten({ channelId, message: { ...message, writtenAt: new Date().toISOString() } }));
      void send(message);
      if (context) end();
    },
  };
}
