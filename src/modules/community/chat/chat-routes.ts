import { useNavigation, type NavigationProp } from '@react-navigation/native';

// oxlint-disable-next-line typescript/consistent-type-definitions -- the navigator takes no interface
export type ChatRoutes = {
  /** Only coaches pass a `channelId`: members have a single channel. */
  'CommunityChat.ChatRoom': { channelId?: string } | undefined;
  'CommunityChat.ChatList': undefined;
};

export const useCommunityChatNavigation = () => useNavigation<NavigationProp<ChatRoutes>>();
