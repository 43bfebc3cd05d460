import type { CommunityPost } from '~/services/social-gateway/types';
import { lazyScreen } from '~/shared/navigation/lazy-screen';
import type { ScreensGroup } from '~/shared/navigation/root-stack';

import type { PostReply } from './editor/use-send-post';

declare module '~/utils/navigation' {
  interface AppRoutes {
    Community: undefined;
    'Community.Notifications': { notificationsEnabled: boolean } | undefined;
    'Community.Group': { groupId: string };
    /** If `post` is set, the screen edits it. */
    'Community.PostEditor': { groupId: string; post?: CommunityPost; postReply?: PostReply };
    /** `post` is shown until its latest version has loaded. */
    'Community.ViewPost': { postId?: string; commentId?: string; post?: CommunityPost } | undefined;
    'Community.Guidelines': { isOnboardingVariant?: boolean } | undefined;
    CommunityChatPendingAllocation: undefined;
    CommunityChat: undefined;
  }
}

/** A tab of the Classic edition. */
export const CommunityHomeScreen = lazyScreen(
  async () => (await import('./home/CommunityHomeScreen')).CommunityHomeScreen,
);

const CommunityNotificationsScreen = lazyScreen(
  async () => (await import('./notifications/CommunityNotificationsScreen')).CommunityNotificationsScreen,
);
const CommunityGroupScreen = lazyScreen(
  async () => (await import('./groups/CommunityGroupScreen')).CommunityGroupScreen,
);
const CommunityPostEditorScreen = lazyScreen(
  async () => (await import('./editor/CommunityPostEditorScreen')).CommunityPostEditorScreen,
);
const CommunityViewPostScreen = lazyScreen(
  async () => (await import('./view-post/CommunityViewPostScreen')).CommunityViewPostScreen,
);
const CommunityGuidelinesScreen = lazyScreen(
  async () => (await import('./guidelines/CommunityGuidelinesScreen')).CommunityGuidelinesScreen,
);
const CommunityChatPendingScreen = lazyScreen(
  async () => (await import('./chat/CommunityChatPendingScreen')).CommunityChatPendingScreen,
);
const CommunityChatScreen = lazyScreen(
  async () => (await import('./chat/CommunityChatScreen')).CommunityChatScreen,
);

export const communityScreenGroup: ScreensGroup = (stack) => (
  <stack.Group>
    <stack.Screen name="Community.Notifications" component={CommunityNotificationsScreen} />
    <stack.Screen name="Community.Group" component={CommunityGroupScreen} />
    <stack.Screen name="Community.PostEditor" component={CommunityPostEditorScreen} />
    <stack.Screen
      name="Community.ViewPost"
      component={CommunityViewPostScreen}
      options={{ animationTypeForReplace: 'pop' }}
    />
    <stack.Screen name="Community.Guidelines" component={CommunityGuidelinesScreen} />
  </stack.Group>
);

export const communityChatScreenGroup: ScreensGroup = (stack) => (
  <stack.Group>
    <stack.Screen name="CommunityChatPendingAllocation" component={CommunityChatPendingScreen} />
    <stack.Screen name="CommunityChat" component={CommunityChatScreen} />
  </stack.Group>
);

export const communityModals = {
  COMMUNITY_CHAT_GROUP_INFO: lazyScreen(
    async () => (await import('./chat/group-info/CommunityChatGroupInfo')).CommunityChatGroupInfo,
  ),
  COMMUNITY_CLUBS_MOVE_POST: lazyScreen(
    async () => (await import('./view-post/CommunityClubsMovePost')).CommunityClubsMovePost,
  ),
};
