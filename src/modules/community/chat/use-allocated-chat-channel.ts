import { useChatQuery } from '~/shared/community-chat/use-chat-query';
import { useCommunityChatAccessState } from '~/shared/community-chat/use-community-chat-access-state';

/** The member's support group, or `null` without one; coaches have many, and choose. For `Loaded`. */
export function useAllocatedChatChannel() {
  const { chatUserStatus, chatUserType } = useCommunityChatAccessState();
  const mayHaveOne = chatUserStatus === 'ALLOCATED' && chatUserType !== 'COACH';
  return useChatQuery(mayHaveOne ? 'own group' : undefined, async (client) => {
    const [channel = null] = await client.queryChannels({ disabled: false, limit: 1 });
    return channel;
  });
}
