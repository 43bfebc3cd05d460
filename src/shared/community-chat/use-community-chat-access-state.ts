import { useFindProfileQuery } from '~/services/community-chat/endpoints';

/** Whether the member may chat with a support group, or soon will. Whole screens ask: they only hear of a change. */
export function useCommunityChatAccessState() {
  return useFindProfileQuery(undefined, {
    selectFromResult: ({ currentData: { status, type } = {} }) => ({
      chatUserStatus: status,
      showChat: status === 'ALLOCATED' || status === 'PENDING',
      chatUserType: type,
    }),
  });
}
