import type { ChatChannelMember } from '~/shared/community-chat/chat-records';
import type { AppModalContentProps } from '~/shared/app-modal/modal-requests';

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
export const CommunityChatGroupInfo = (props: GroupInfoProps) =>
  props.type === 'COACH' ? <CoachGroupInfo {...props} /> : <MemberGroupInfo {...props} />;
