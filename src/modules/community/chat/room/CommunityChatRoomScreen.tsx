import { useIsFocused, useRoute, type RouteProp } from '@react-navigation/native';
import { DSDivider, DSRoundButton, DSScreen, DSTopNavigation } from 'design-system';
import { useEffect, useRef, useState } from 'react';

import { useAppModal } from '~/shared/app-modal/AppModalProvider';
import type { ChatChannel, ChatMessage } from '~/shared/community-chat/chat-records';
import { communityChatClient } from '~/shared/community-chat/community-chat-client';
import { useAllocatedChatChannel } from '../use-allocated-chat-channel';
import { useCommunityChatAccessState } from '~/shared/community-chat/use-community-chat-access-state';
import '~/translations/en/community-chat';
import { t } from '~/translations/i18n';

import { useCommunityChatNavigation, type ChatRoutes } from '../chat-routes';
import { ChatLoadingScreen } from '../CommunityChatMessageScreen';
import { MessageInput, type MessageContext } from './MessageInput';
import { MessageList } from './MessageList';
import { MessageMenu } from './MessageMenu';
import { UnsentMessages } from './UnsentMessages';
import { useMessageActions } from './use-message-actions';
import { useMessages } from './use-messages';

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
  const navigation = useCommunityChatNavigation();
  const isCoach = useCommunityChatAccessState().chatUserType === 'COACH';
  const { userId } = communityChatClient.client;
  const { room, show, loadEarlier } = useMessages(channelId);
  const name = useChatRoomName(room?.channel);
  const [openMessage, setOpenMessage] = useState<ChatMessage>();
  const [context, setContext] = useState<MessageContext>();
  const { markUnread, firstUnreadId } = useReading(room);
  const { act, react } = useMessageActions(show, setContext, markUnread);

  if (!room) return <ChatLoadingScreen />;
  return (
    <DSScreen
      scrollDisabled
      horizontalPadding
      keyboardAvoidingBehavior="height"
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
        <UnsentMessages channelId={channelId} messages={room.messages} show={show} />
      </MessageList>
      <MessageInput
        channelId={channelId}
        show={show}
        context={context}
        endContext={() => setContext(undefined)}
      />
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
