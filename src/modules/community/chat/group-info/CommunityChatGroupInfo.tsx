import type { ChatChannelMember } from '~/shared/community-chat/chat-records';
import type { AppModalContentProps } from '~/shared/app-modal/modal-requests';
import { useChatQuery } from '~/shared/community-chat/use-chat-query';

import { CoachGroupInfo } from './CoachGroupInfo';
import { MemberGroupInfo } from './MemberGroupInfo';

declare module '~/shared/app-modal/modal-requests' {
  interface AppModalInputs {
    COMMUNITY_CHAT_GROUP_INFO: {
      /** The kind of chat user who looks. */
      type: string;
      channelId: string;
      title: string;
      members: ChatChannelMember[];
    };
  }
}

export type GroupInfoProps = AppModalContentProps<'COMMUNITY_CHAT_GROUP_INFO'>;

/** Who is in the group: coaches see more of them. */
export function CommunityChatGroupInfo(props: GroupInfoProps) {
  // The room may have been open for long, and doesn't hear who has been active since.
  const { currentData: channel } = useChatQuery(props.channelId, (client, id) => client.getChannel(id));
  const members = channel?.members ?? props.members;
  return props.type === 'COACH' ? (
    <CoachGroupInfo {...props} members={members} />
  ) : (
    <MemberGroupInfo {...props} members={members} />
  );
}
