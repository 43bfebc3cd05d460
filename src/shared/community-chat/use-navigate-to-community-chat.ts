import { useAppNavigation } from '~/utils/navigation';

import { useCommunityChatAccessState } from './use-community-chat-access-state';

export function useNavigateToCommunityChat() {
  const navigation = useAppNavigation();
  const { chatUserStatus } = useCommunityChatAccessState();
  return function navigateToCommunityChat() {
    if (chatUserStatus === 'ALLOCATED') navigation.navigate('CommunityChat');
    else if (chatUserStatus === 'PENDING') navigation.navigate('CommunityChatPendingAllocation');
  };
}
