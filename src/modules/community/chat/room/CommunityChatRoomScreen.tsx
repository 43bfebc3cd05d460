import { useRoute, type RouteProp } from '@react-navigation/native';
import { DSDivider, DSRoundButton, DSScreen, DSText, DSTopNavigation } from 'design-system';
import { useState } from 'react';

import { useAppModal } from '~/shared/app-modal/AppModalProvider';
import type { ChatChannel, ChatMessage } from '~/shared/community-chat/chat-records';
import { communityChatClient } from '~/shared/community-chat/community-chat-client';
import { useCommunityChatAccessState } from '~/shared/community-chat/use-community-chat-access-state';
import { Loaded, type Query } from '~/shared/lists/Loaded';
import { selectUnsentMessages } from '~/store/slices/community-chat';
import { useAppSelector } from '~/store/store';
import '~/translations/en/community-chat';
import { t } from '~/translations/i18n';

import { useCommunityChatNavigation, type ChatRoutes } from '../chat-routes';
import { CommunityChatMessageScreen } from '../CommunityChatMessageScreen';
import { useAllocatedChatChannel } from '../use-allocated-chat-channel';
import { MessageInput, type MessageContext } from './MessageInput';
import { MessageList } from './MessageList';
import { MessageMenu } from './MessageMenu';
import { UnsentMessages } from './UnsentMessages';
import { useMessageActions } from './use-message-actions';
import { useMessages, type ChatRoom } from './use-messages';
import { useReading } from './use-reading';

export function CommunityChatRoomScreen() {
  const { params } = useRoute<RouteProp<ChatRoutes, 'CommunityChat.ChatRoom'>>();
  return params?.channelId ? <Room channelId={params.channelId} /> : <OwnRoom />;
}

function OwnRoom() {
  const group = useAllocatedChatChannel();
  // If the member has no group yet, keeps showing the loading message.
  const found = { ...group, currentData: group.currentData ?? undefined, isFetching: !group.error };
  return (
    <CommunityChatMessageScreen query={found}>
      {({ id }) => <Room key={id} channelId={id} />}
    </CommunityChatMessageScreen>
  );
}

/** Returns the group's own name for coaches, who have several groups, and a general name for members. */
function useChatRoomName(channel: ChatChannel) {
  const isCoach = useCommunityChatAccessState().chatUserType === 'COACH';
  return (isCoach && channel.name) || t('community-chat.screen-header-title');
}

function Room({ channelId }: { channelId: string }) {
  const { room, ...talk } = useMessages(channelId);
  return (
    <CommunityChatMessageScreen query={room}>
      {(open) => <OpenRoom query={room} room={open} {...talk} />}
    </CommunityChatMessageScreen>
  );
}

interface OpenRoomProps extends Omit<ReturnType<typeof useMessages>, 'room'> {
  room: ChatRoom;
  query: Query<ChatRoom>;
}

function OpenRoom({ room, query, show, loadEarlier }: OpenRoomProps) {
  const navigation = useCommunityChatNavigation();
  const isCoach = useCommunityChatAccessState().chatUserType === 'COACH';
  const { userId } = communityChatClient.client;
  const name = useChatRoomName(room.channel);
  const [openMessage, setOpenMessage] = useState<ChatMessage>();
  const [context, setContext] = useState<MessageContext>();
  const [isEndInView, setIsEndInView] = useState(false);
  const { markUnread, firstUnreadId } = useReading(room, isEndInView);
  const { act, react } = useMessageActions(room.messages, show, setContext, markUnread);
  const channelId = room.channel.id;
  const lastWrittenAt = useAppSelector(selectUnsentMessages(channelId)).at(-1)?.writtenAt;

  return (
    <DSScreen
      scrollDisabled
      horizontalPadding={false}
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
      stickyFooter={
        room.channel.disabled ? (
          <DSText typography="p2Light" color="textSecondary" textAlign="center">
            {t('community-chat.chat-room.ended')}
          </DSText>
        ) : (
          <MessageInput
            channelId={channelId}
            show={show}
            context={context}
            endContext={(ended) => setContext((held) => (held === ended ? undefined : held))}
          />
        )
      }
    >
      <DSDivider />
      <Loaded query={query}>
        {({ messages, hasEarlier }) => (
          <MessageList
            messages={messages}
            firstUnreadId={firstUnreadId}
            lastWrittenAt={lastWrittenAt}
            userId={userId}
            isCoach={isCoach}
            hasEarlier={hasEarlier}
            loadEarlier={loadEarlier}
            onOpenMenu={setOpenMessage}
            onEndInView={setIsEndInView}
          >
            <UnsentMessages channelId={channelId} messages={messages} show={show} />
          </MessageList>
        )}
      </Loaded>
      <MessageMenu
        message={openMessage}
        userId={userId}
        isCoach={isCoach}
        mayWrite={!room.channel.disabled}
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
