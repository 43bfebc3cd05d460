import { ParticipantEventKey } from '~/domain/test-programme/participant-event-keys';
import type { RootState } from '~/store/root-reducer';
import { selectAppAccessStatus, selectStudyStartDate } from '~/store/slices/auth-selectors';
import { ParticipantEventSelectors } from '~/store/slices/journal';

import { selectIsCompanionHomepageEnabled } from './use-enable-companion-homepage';

/**
 * Returns the screen on which a new member continues with their test kit, or `undefined` if they have
 * finished.
 */
export function selectOnboardingRoute(state: RootState) {
  if (selectStudyStartDate(state)) return undefined;
  const done = new Set(ParticipantEventSelectors.selectAll(state).map(({ event_type }) => event_type));
  if (done.has(ParticipantEventKey.BoxScanned))
    return done.has(ParticipantEventKey.TaskSelectStartDate) ? undefined : 'PickStartDate';
  return done.has(ParticipantEventKey.OnboardingVideo) ? 'KitTracking' : 'OnboardingVideo';
}

/** Returns the screen that a Classic member should see now. */
export function selectLoggedInScreen(state: RootState) {
  if (selectAppAccessStatus(state) === 'Deny') return 'AccessDenied';
  const onboardingRoute = selectOnboardingRoute(state);
  if (onboardingRoute) return onboardingRoute;
  return selectIsCompanionHomepageEnabled(state) ? 'HomeTabs' : 'JournalScreen';
}
