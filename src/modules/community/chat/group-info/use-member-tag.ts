import { StreamChatRole, type ChatChannelMember } from '~/shared/community-chat/chat-records';
import { selectUsername } from '~/store/slices/auth-selectors';
import { useAppSelector } from '~/store/store';
import '~/translations/en/community-chat';
import { t } from '~/translations/i18n';

/** What stands beside a member's name: that it is the viewer's own, or a coach's. */
export function useMemberTag({ user_id, user }: ChatChannelMember): string | undefined {
  const isSelf = useAppSelector(selectUsername) === user_id;
  if (isSelf) return t('community-chat.profile.self');
  return user?.role === StreamChatRole.NutritionCoach ? t('community-chat.profile.coach') : undefined;
}

export const nameOf = ({ user }: ChatChannelMember) => user?.name ?? 'Unknown';
