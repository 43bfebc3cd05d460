import { useEffect, useRef, useState } from 'react';

import { LONGEST_MESSAGE } from '~/domain/texts/longest-texts';
import type { ChatMessage } from '~/shared/community-chat/chat-records';
import { communityChatClient } from '~/shared/community-chat/community-chat-client';
import { useMessage } from '~/shared/messages/use-message';
import { draftChanged, messageWritten, selectDraft } from '~/store/slices/community-chat';
import { useAppDispatch, useAppSelector } from '~/store/store';
import { uuid } from '~/utils/uuid';

import { describeExcess } from '../../describe-excess';
import type { MessageContext } from './MessageInput';
import { useAttempt } from './use-attempt';
import { useSendMessage } from './use-send-message';

interface Options {
  channelId: string;
  show: (message: ChatMessage) => void;
  context?: MessageContext;
  endContext: (ended: MessageContext) => void;
}

/**
 * Manages the text field of a chat. The draft is kept when the member leaves the room, and is separate from
 * the text of a message that they edit.
 */
export function useWriting({ channelId, show, context, endContext }: Options) {
  const dispatch = useAppDispatch();
  const { client } = communityChatClient;
  const attempt = useAttempt();
  const { showToast } = useMessage();
  const send = useSendMessage(channelId, show);
  const draft = useAppSelector(selectDraft(channelId));
  const edited = context?.kind === 'editMessage' ? context.message : undefined;
  const [edit, setEdit] = useState<{ id: string; text: string }>();
  const newestEdit = useRef(edit);
  useEffect(() => {
    newestEdit.current = edit;
  }, [edit]);
  const editedText = edited && (edit?.id === edited.id ? edit.text : edited.text);

  /** Ends this reply or edit. If the member has started another one meanwhile, that one stays. */
  const end = () => {
    if (!context) return;
    setEdit((held) => (held?.id === context.message.id ? undefined : held));
    endContext(context);
  };
  const saveEdit = (id: string, text: string) =>
    attempt(async () => {
      show(await client.editMessage(id, text));
      const { current } = newestEdit;
      // Keeps text that the member typed while the edit was being saved.
      if (current?.id !== id || current.text.trim() === text) end();
    });

  return {
    text: editedText ?? draft,
    onChangeText: (text: string) =>
      edited ? setEdit({ id: edited.id, text }) : dispatch(draftChanged({ channelId, text })),
    onCancelContext: end,
    onSend: () => {
      const written = (editedText ?? draft).trim();
      const excess = describeExcess(written, LONGEST_MESSAGE);
      if (excess) return showToast(excess, { messageType: 'TOAST-TOP', icon: 'Warning' });
      if (edited) return saveEdit(edited.id, written);
      const message = { id: uuid(), text: written, quotedId: context?.message.id };
      dispatch(messageWritten({ channelId, message: { ...message, writtenAt: new Date().toISOString() } }));
      void send(message);
      end();
    },
  };
}
