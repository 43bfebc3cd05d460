import { useFindProfileQuery } from '~/services/community-chat/endpoints';

/**
 * Returns whether the member has a support group to chat with, or will get one soon. Screens only re-render
 * when these values change.
 */
export function useCommunityChatAccessState() {
  return useFindProfileQuery(undefined, {
    selectFromResult: ({ currentData: { status, type } = {} }) => ({
      chatUserStatus: status,
      showChat: status === 'ALLOCATED' || status === 'PENDING',
      chatUserType: type,
    }),
  });
}
