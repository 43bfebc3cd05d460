import { useChatQuery } from '~/shared/community-chat/use-chat-query';
import { useCommunityChatAccessState } from '~/shared/community-chat/use-community-chat-access-state';

/**
 * Loads the member's support group, or `null` if they have none. Not for coaches, who have several. Pass the
 * result to `Loaded`.
 */
export function useAllocatedChatChannel() {
  const { chatUserStatus, chatUserType } = useCommunityChatAccessState();
  const mayHaveOne = chatUserStatus === 'ALLOCATED' && chatUserType !== 'COACH';
  return useChatQuery(mayHaveOne ? 'own group' : undefined, async (client) => {
    const [channel = null] = await client.queryChannels({ disabled: false, limit: 1 });
    return channel;
  });
}
