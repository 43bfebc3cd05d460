import { useFocusEffect } from '@react-navigation/native';
import { createStackNavigator } from '@react-navigation/stack';
import { useCallback } from 'react';

import { useFindProfileQuery } from '~/services/community-chat/endpoints';
import { useStreamConnection } from '~/shared/community-chat/use-stream-connection';
import { RightToLeftAnimation, ScreenWithinWindow } from '~/shared/navigation/transitions';
import { useAppNavigation } from '~/utils/navigation';

import type { ChatRoutes } from './chat-routes';
import { CommunityChatListScreen } from './CommunityChatListScreen';
import { CommunityChatMessageScreen } from './CommunityChatMessageScreen';
import { CommunityChatRoomScreen } from './room/CommunityChatRoomScreen';

/** Deep links open this screen for all members. Those without a support group are redirected. */
export function CommunityChatScreen() {
  const navigation = useAppNavigation();
  // Reloads the profile, because the group may have ended since the app started.
  const newestProfile = useFindProfileQuery(undefined, { refetchOnMountOrArgChange: true });
  const { currentData: profile, data: _, ...query } = newestProfile;
  const status = profile?.status;

  useFocusEffect(
    useCallback(() => {
      if (!status || status === 'ALLOCATED') return;
      if (status === 'PENDING') navigation.replace('CommunityChatPendingAllocation');
      else if (navigation.canGoBack()) navigation.goBack();
    }, [status, navigation]),
  );

  const allocatedType = {
    ...query,
    currentData: status === 'ALLOCATED' ? profile?.type : undefined,
    // Members without a group see the loading message until they are redirected.
    isFetching: query.isFetching || query.error === undefined,
  };
  return (
    <CommunityChatMessageScreen query={allocatedType}>
      {(type) => <ChatNavigator isCoach={type === 'COACH'} />}
    </CommunityChatMessageScreen>
  );
}

const ChatStack = createStackNavigator<ChatRoutes>();

function ChatNavigator({ isCoach }: { isCoach: boolean }) {
  const { connection } = useStreamConnection();
  return (
    <CommunityChatMessageScreen query={connection}>
      {() => (
        <ChatStack.Navigator
          initialRouteName={isCoach ? 'CommunityChat.ChatList' : 'CommunityChat.ChatRoom'}
          screenOptions={{
            headerShown: false,
            gestureEnabled: false,
            ...RightToLeftAnimation,
            ...ScreenWithinWindow,
          }}
        >
          <ChatStack.Screen name="CommunityChat.ChatRoom" component={CommunityChatRoomScreen} />
          <ChatStack.Screen name="CommunityChat.ChatList" component={CommunityChatListScreen} />
        </ChatStack.Navigator>
      )}
    </CommunityChatMessageScreen>
  );
}
