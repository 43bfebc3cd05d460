import { lazyScreen } from '~/shared/navigation/lazy-screen';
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
    /** If `participantEventKey` is set, the app records this event when the member submits the form. */
    FeedbackForm: { typeformUrl: string; participantEventKey?: string; onComplete?: () => void };
  }
}

/** Also the last tab of the Freemium edition. */
export const FreemiumProfileScreen = lazyScreen(
  async () => (await import('./profile/FreemiumProfileScreen')).FreemiumProfileScreen,
);
/** Also a screen of the Classic edition. */
export const FeedbackFormScreen = lazyScreen(
  async () => (await import('./FeedbackFormScreen')).FeedbackFormScreen,
);
const EditFreemiumProfileScreen = lazyScreen(
  async () => (await import('./account/EditFreemiumProfileScreen')).EditFreemiumProfileScreen,
);
const ManageConnectionsScreen = lazyScreen(
  async () => (await import('./account/ManageConnectionsScreen')).ManageConnectionsScreen,
);
const LegalsScreen = lazyScreen(async () => (await import('./account/LegalsScreen')).LegalsScreen);
const DeleteAccountScreen = lazyScreen(
  async () => (await import('./account/DeleteAccountScreen')).DeleteAccountScreen,
);
const SwitchToMembershipAppScreen = lazyScreen(
  async () => (await import('./switch-edition/SwitchToMembershipAppScreen')).SwitchToMembershipAppScreen,
);
const TestKitEmailScreen = lazyScreen(
  async () => (await import('./switch-edition/TestKitEmailScreen')).TestKitEmailScreen,
);

export const freemiumProfileScreensGroup: ScreensGroup = (stack) => (
  <stack.Group>
    <stack.Screen name="FreemiumProfile" component={FreemiumProfileScreen} />
    <stack.Screen name="EditFreemiumProfile" component={EditFreemiumProfileScreen} />
    <stack.Screen name="ManageConnections" component={ManageConnectionsScreen} />
    <stack.Screen name="Legals" component={LegalsScreen} />
    <stack.Screen name="DeleteAccount" component={DeleteAccountScreen} />
    <stack.Screen name="FeedbackForm" component={FeedbackFormScreen} />
    <stack.Screen name="SwitchToMembershipApp" component={SwitchToMembershipAppScreen} />
    <stack.Screen name="TestKitEmail" component={TestKitEmailScreen} />
  </stack.Group>
);
