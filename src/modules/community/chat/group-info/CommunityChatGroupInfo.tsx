import type { ChatChannelMember } from '~/shared/community-chat/chat-records';
import type { AppModalContentProps } from '~/shared/app-modal/modal-requests';
import { useChatQuery } from '~/shared/community-chat/use-chat-query';

import { CoachGroupInfo } from './CoachGroupInfo';
import { MemberGroupInfo } from './MemberGroupInfo';

declare module '~/shared/app-modal/modal-requests' {
  interface AppModalInputs {
    COMMUNITY_CHAT_GROUP_INFO: {
      /** Chat user type of the viewer, such as `COACH`. */
      type: string;
      channelId: string;
      title: string;
      members: ChatChannelMember[];
    };
  }
}

export type GroupInfoProps = AppModalContentProps<'COMMUNITY_CHAT_GROUP_INFO'>;

/** Shows the members of a group. Coaches also see usernames and when each member was last active. */
export function CommunityChatGroupInfo(props: GroupInfoProps) {
  // Loads the members again, because the open room doesn't keep their last activity up to date.
  const { currentData: channel } = useChatQuery(props.channelId, (client, id) => client.getChannel(id));
  const members = channel?.members ?? props.members;
  return props.type === 'COACH' ? (
    <CoachGroupInfo {...props} members={members} />
  ) : (
    <MemberGroupInfo {...props} members={members} />
  );
}
