import { useFirebaseAuthContext } from '~/shared/identity/FirebaseAuthProvider';
import { selectHasCompletedPostCoreLoopOnboarding } from '~/store/slices/freemium-onboarding';
import { useAppSelector } from '~/store/store';

/** Whether somebody without an account is still on the way to one. */
export function useIsUserOnboarding(): boolean {
  const { isFreemiumAnonymous } = useFirebaseAuthContext();
  const hasCompleted = useAppSelector(selectHasCompletedPostCoreLoopOnboarding);
  return isFreemiumAnonymous && !hasCompleted;
}
