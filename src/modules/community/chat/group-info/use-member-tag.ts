import { StreamChatRole, type ChatChannelMember } from '~/shared/community-chat/chat-records';
import { selectUsername } from '~/store/slices/auth-selectors';
import { useAppSelector } from '~/store/store';
import '~/translations/en/community-chat';
import { t } from '~/translations/i18n';

/** Returns the tag beside a member's name: "You", "Coach", or `undefined` for everybody else. */
export function useMemberTag({ user_id, user }: ChatChannelMember): string | undefined {
  const isSelf = useAppSelector(selectUsername) === user_id;
  if (isSelf) return t('community-chat.profile.self');
  return user?.role === StreamChatRole.NutritionCoach ? t('community-chat.profile.coach') : undefined;
}

export const nameOf = ({ user }: ChatChannelMember) => user?.name ?? 'Unknown';
