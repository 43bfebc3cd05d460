import { useIsFocused, useRoute, type RouteProp } from '@react-navigation/native';
import { DSDivider, DSRoundButton, DSScreen, DSTopNavigation } from 'design-system';
import { useCallback, useEffect, useRef, useState } from 'react';

import { copyText } from '~/platform/clipboard';
import { useAppModal } from '~/shared/app-modal/AppModalProvider';
import type { ChatChannel, ChatMessage } from '~/shared/community-chat/chat-records';
import { communityChatClient } from '~/shared/community-chat/community-chat-client';
import { useAllocatedChatChannel } from '~/shared/community-chat/use-allocated-chat-channel';
import { useCommunityChatAccessState } from '~/shared/community-chat/use-community-chat-access-state';
import { useMessage } from '~/shared/messages/use-message';
import { draftChanged, messageSettled, selectDraft } from '~/store/slices/community-chat';
import { useAppDispatch, useAppSelector } from '~/store/store';
import '~/translations/en/community';
import '~/translations/en/community-chat';
import { t } from '~/translations/i18n';
import { uuid } from '~/utils/uuid';

import { useCommunityChatNavigation, type ChatRoutes } from '../chat-routes';
import { ChatLoadingScreen } from '../CommunityChatMessageScreen';
import type { MessageAction } from './message-actions';
import type { MessageReaction } from './message-reactions';
import { UnsentBubble } from './MessageBubble';
import { MessageInput, type MessageContext } from './MessageInput';
import { MessageList } from './MessageList';
import { MessageMenu } from './MessageMenu';
import { useMessages } from './use-messages';
import { useSendMessage } from './use-send-message';

export function CommunityChatRoomScreen() {
  const { params } = useRoute<RouteProp<ChatRoutes, 'CommunityChat.ChatRoom'>>();
  const allocated = useAllocatedChatChannel({ client: communityChatClient.client });
  const channelId = params?.channelId ?? allocated?.id;
  return channelId ? <Room key={channelId} channelId={channelId} /> : <ChatLoadingScreen />;
}

/** Members know their group by one name; coaches tell theirs apart. */
function useChatRoomName(channel: ChatChannel | undefined) {
  const isCoach = useCommunityChatAccessState().chatUserType === 'COACH';
  return (isCoach && channel?.name) || t('community-chat.screen-header-title');
}

function Room({ channelId }: { channelId: string }) {
  const dispatch = useAppDispatch();
  const navigation = useCommunityChatNavigation();
  const isCoach = useCommunityChatAccessState().chatUserType === 'COACH';
  const { userId } = communityChatClient.client;
  const { room, show, unsent, loadEarlier } = useMessages(channelId);
  const send = useSendMessage(channelId, show);
  const name = useChatRoomName(room?.channel);
  const [openMessage, setOpenMessage] = useState<ChatMessage>();
  const writing = useWriting(channelId, show, send);
  const { markUnread, firstUnreadId } = useReading(room);
  const { act, react } = useMessageActions(show, writing.setContext, markUnread);

  if (!room) return <ChatLoadingScreen />;
  return (
    <DSScreen
      scrollDisabled
      horizontalPadding
      stickyHeader={
        <DSTopNavigation
          colorVariant="transparent"
          back={navigation.goBack}
          title={name}
          rightItems={{
            defaultState: { items: [{ item: <ChatRoomInformation channel={room.channel} title={name} /> }] },
          }}
        />
      }
    >
      <DSDivider />
      <MessageList
        messages={room.messages}
        firstUnreadId={firstUnreadId}
        userId={userId}
        isCoach={isCoach}
        hasEarlier={room.hasEarlier}
        loadEarlier={loadEarlier}
        onOpenMenu={setOpenMessage}
      >
        {unsent.map((message) => (
          <UnsentBubble
            key={message.id}
            message={message}
            onRetry={() => void send(message)}
            onGiveUp={() => dispatch(messageSettled({ channelId, id: message.id }))}
          />
        ))}
      </MessageList>
      <MessageInput {...writing.input} />
      <MessageMenu
        message={openMessage}
        userId={userId}
        isCoach={isCoach}
        onClose={() => setOpenMessage(undefined)}
        onReact={react}
        onAct={act}
      />
    </DSScreen>
  );
}

function ChatRoomInformation({ channel, title }: { channel: ChatChannel; title: string }) {
  const { openModal } = useAppModal();
  const { chatUserType: type } = useCommunityChatAccessState();
  const open = () => {
    if (!type) return;
    const modalContent = { type, channelId: channel.id, title, members: channel.members };
    openModal({ type: 'COMMUNITY_CHAT_GROUP_INFO', modalContent });
  };
  return (
    <DSRoundButton
      variant="quinary"
      size="m"
      iconName="MenuVDotsCentre"
      accessibilityLabel={t('community-chat.chat-room-info.see-members')}
      onPress={open}
    />
  );
}

/** Tells the chat how far the member has read, for as long as the room is in view. */
function useReading(room: ReturnType<typeof useMessages>['room']) {
  const { client } = communityChatClient;
  const isFocused = useIsFocused();
  const isHeld = useRef(false);
  const last = room?.messages.at(-1);
  const channelId = room?.channel.id;
  const until = last?.sent_at;
  const readUntil = room?.channel.read_until ?? '';
  const firstUnreadId = room?.messages.find(
    ({ sent_at, user }) => sent_at > readUntil && user.id !== client.userId,
  )?.id;

  useEffect(() => {
    if (!isFocused || !channelId || !until || isHeld.current) return;
    client.markRead(channelId, until).catch(() => undefined);
  }, [client, isFocused, channelId, until]);

  /** From now on it is left to the member what is read. */
  const markUnread = async (message: ChatMessage) => {
    isHeld.current = true;
    const before = new Date(new Date(message.sent_at).getTime() - 1).toISOString();
    await client.markRead(message.channel_id, before);
  };
  return { firstUnreadId: room && room.channel.unread > 0 ? firstUnreadId : undefined, markUnread };
}

/** The text in the field outlives the room, and a text that changes a message never mixes with it. */
function useWriting(
  channelId: string,
  show: (messages: ChatMessage[]) => void,
  send: ReturnType<typeof useSendMessage>,
) {
  const dispatch = useAppDispatch();
  const { showToast } = useMessage();
  const draft = useAppSelector(selectDraft(channelId));
  const [context, setContext] = useState<MessageContext>();
  const [editedText, setEditedText] = useState('');
  const isEditing = context?.kind === 'editMessage';

  const edit = async (message: ChatMessage, text: string) => {
    try {
      show([await communityChatClient.client.editMessage(message.id, text)]);
      setContext(undefined);
    } catch {
      showToast(t('community.group.generic-error-message'), { messageType: 'TOAST-TOP' });
    }
  };

  return {
    setContext: (next: MessageContext) => {
      setContext(next);
      setEditedText(next.message.text);
    },
    input: {
      text: isEditing ? editedText : draft,
      onChangeText: (text: string) =>
        isEditing ? setEditedText(text) : dispatch(draftChanged({ channelId, text })),
      context,
      onCancelContext: () => setContext(undefined),
      onSend: () => {
        if (isEditing) return void edit(context.message, editedText.trim());
        const message = { id: uuid(), text: draft.trim(), writtenAt: new Date().toISOString() };
        void send({ ...message, quotedId: context?.message.id });
        dispatch(draftChanged({ channelId, text: '' }));
        setContext(undefined);
      },
    },
  };
}

function useMessageActions(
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
