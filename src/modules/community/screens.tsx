import { placeholderScreens } from '~/shared/navigation/placeholder-screens';
import { PlaceholderScreen } from '~/shared/navigation/PlaceholderScreen';
import type { ScreensGroup } from '~/shared/navigation/root-stack';

declare module '~/utils/navigation' {
  interface AppRoutes {
    Community: undefined;
    'Community.Notifications': { notificationsEnabled: boolean };
    'Community.Group': { groupId: string };
    'Community.PostEditor': object;
    'Community.ViewPost': { postId?: string; commentId?: string; post?: object };
    'Community.Guidelines': { isOnboardingVariant?: boolean } | undefined;
    CommunityChatPendingAllocation: undefined;
    CommunityChat: undefined;
  }
}

/** A tab of the Classic edition. */
export const CommunityHomeScreen = PlaceholderScreen;

export const communityScreenGroup: ScreensGroup = (stack) => (
  <stack.Group>
    {placeholderScreens(stack, ['Community.Notifications', 'Community.Group', 'Community.PostEditor'])}
    {placeholderScreens(stack, ['Community.ViewPost'], { animationTypeForReplace: 'pop' })}
    {placeholderScreens(stack, ['Community.Guidelines'])}
  </stack.Group>
);

export const communityChatScreenGroup: ScreensGroup = (stack) => (
  <stack.Group>{placeholderScreens(stack, ['CommunityChatPendingAllocation', 'CommunityChat'])}</stack.Group>
);
