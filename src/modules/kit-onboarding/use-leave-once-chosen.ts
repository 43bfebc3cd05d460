import { selectLoggedInScreen, selectOnboardingRoute } from '~/shared/member/logged-in-screen';
import { useNavigateToLoggedInScreen } from '~/shared/member/use-navigate-to-logged-in-screen';
import { useLeadOn } from '~/shared/navigation/use-lead-on';
import { useAppSelector } from '~/store/store';

/** For a step that nobody can go back from: whoever has chosen their test day on another phone has no more to do there. */
export function useLeaveOnceChosen(canHold: boolean) {
  const { navigateToLoggedInScreen } = useNavigateToLoggedInScreen();
  const belongsElsewhere = useAppSelector(
    (state) => selectLoggedInScreen(state) !== selectOnboardingRoute(state),
  );
  useLeadOn(belongsElsewhere && !canHold, () => void navigateToLoggedInScreen());
}
