import { lazyScreen } from '~/shared/navigation/lazy-screen';
import type { ScreensGroup } from '~/shared/navigation/root-stack';

declare module '~/utils/navigation' {
  interface AppRoutes {
    Membership: undefined;
    /**
     * `url` is the web page on which members cancel. Deep links don't set it: the screen then uses the URL
     * from the membership.
     */
    CancelMembership: { url: string } | undefined;
    Payments: undefined;
  }
}

const MembershipScreen = lazyScreen(async () => (await import('./portal/MembershipScreen')).MembershipScreen);
const CancelMembershipWebViewScreen = lazyScreen(
  async () => (await import('./cancellation/CancelMembershipWebViewScreen')).CancelMembershipWebViewScreen,
);
const PaymentsScreen = lazyScreen(async () => (await import('./payments/PaymentsScreen')).PaymentsScreen);

export const membershipScreensGroup: ScreensGroup = (stack) => (
  <stack.Group>
    <stack.Screen name="Membership" component={MembershipScreen} />
    <stack.Screen name="CancelMembership" component={CancelMembershipWebViewScreen} />
    <stack.Screen name="Payments" component={PaymentsScreen} />
  </stack.Group>
);
