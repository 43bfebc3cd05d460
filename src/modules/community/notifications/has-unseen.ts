export const hasUnseenCommunityGroupNotifications = (
  notifications: readonly { is_seen?: boolean | null }[],
): boolean => notifications.some(({ is_seen }) => is_seen !== true);
