import { ParticipantEventKey } from '~/domain/programme/participant-event-keys';
import type { RootState } from '~/store/root-reducer';
import { selectStudyStartDate } from '~/store/slices/auth-selectors';
import { ParticipantEventSelectors } from '~/store/slices/journal';

export type OnboardingRoute = 'PickStartDate' | 'OnboardingVideo' | 'KitTracking';

/** Where a new member goes on with their test kit; nowhere once they know when their test starts. */
export function selectOnboardingRoute(state: RootState): OnboardingRoute | undefined {
  if (selectStudyStartDate(state)) return undefined;
  const done = new Set(ParticipantEventSelectors.selectAll(state).map(({ event_type }) => event_type));
  if (done.has(ParticipantEventKey.BoxScanned))
    return done.has(ParticipantEventKey.TaskSelectStartDate) ? undefined : 'PickStartDate';
  return done.has(ParticipantEventKey.OnboardingVideo) ? 'KitTracking' : 'OnboardingVideo';
}
