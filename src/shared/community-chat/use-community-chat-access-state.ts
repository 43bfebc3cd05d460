import { useFindProfileQuery } from '~/services/community-chat/endpoints';

/** Whether the member may chat with a support group, or soon will. */
export function useCommunityChatAccessState() {
  const { currentData: profile, data: _, ...query } = useFindProfileQuery();
  const chatUserStatus = profile?.status;
  return {
    ...query,
    chatUserStatus,
    showChat: chatUserStatus === 'ALLOCATED' || chatUserStatus === 'PENDING',
    chatUserType: profile?.type,
  };
}
