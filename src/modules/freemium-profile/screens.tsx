import { lazyScreen } from '~/shared/navigation/lazy-screen';
import { placeholderScreens } from '~/shared/navigation/placeholder-screens';
import { PlaceholderScreen } from '~/shared/navigation/PlaceholderScreen';
import type { ScreensGroup } from '~/shared/navigation/root-stack';

declare module '~/utils/navigation' {
  interface AppRoutes {
    FreemiumProfile: undefined;
    EditFreemiumProfile: undefined;
    ManageConnections: undefined;
    Legals: undefined;
    DeleteAccount: undefined;
    SwitchToMembershipApp: undefined;
    TestKitEmail: undefined;
    FeedbackForm: { typeformUrl: string; participantEventKey?: string };
  }
}

/** Also the last tab of the Freemium edition. */
export const FreemiumProfileScreen = lazyScreen(
  async () => (await import('./profile/FreemiumProfileScreen')).FreemiumProfileScreen,
);

/** Also a screen of the Classic edition. */
export const FeedbackFormScreen = PlaceholderScreen;

export const freemiumProfileScreensGroup: ScreensGroup = (stack) => (
  <stack.Group>
    <stack.Screen name="FreemiumProfile" component={FreemiumProfileScreen} />
    {placeholderScreens(stack, [
      'EditFreemiumProfile',
      'ManageConnections',
      'Legals',
      'DeleteAccount',
      'SwitchToMembershipApp',
      'TestKitEmail',
    ])}
    <stack.Screen name="FeedbackForm" component={FeedbackFormScreen} />
  </stack.Group>
);
