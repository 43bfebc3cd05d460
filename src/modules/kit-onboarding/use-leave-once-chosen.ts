import { resetTo } from '~/shared/deep-links/open-screens';
import { selectLoggedInScreen, selectOnboardingRoute } from '~/shared/member/logged-in-screen';
import { useCallWhenInView } from '~/shared/navigation/use-call-when-in-view';
import { useAppSelector } from '~/store/store';

/**
 * Leaves a screen of the kit set-up once the member has chosen their test day, for example on another phone.
 * If `canHold` is true, the screen has a way back, and stays open.
 */
export function useLeaveOnceChosen(canHold: boolean) {
  const screen = useAppSelector(selectLoggedInScreen);
  const belongsElsewhere = useAppSelector((state) => selectOnboardingRoute(state) !== screen);
  // A link opens the step above the home tabs: replacing only the step would leave two home screens open.
  useCallWhenInView(belongsElsewhere && !canHold, () => resetTo([{ name: screen }]));
}
