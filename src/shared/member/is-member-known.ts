import type { RootState } from '~/store/root-reducer';
import { selectProfile, selectShouldShowFoodScores } from '~/store/slices/auth-selectors';

/**
 * Whether the phone knows what the member has done. Phones that were used before this was noted know it by what they keep.
 */
export const selectAreEventsKnown = ({ journal }: RootState): boolean =>
  journal.areParticipantEventsKnown || journal.participantEvents.ids.length > 0;

/**
 * Whether the phone knows the Classic member and, until they have results, what they have done. Without that, the app
 * would ask for tests that are done, and tell them to wait for a sensor that they have worn for days.
 */
export const selectIsMemberKnown = (state: RootState): boolean =>
  selectProfile(state) !== undefined && (selectAreEventsKnown(state) || selectShouldShowFoodScores(state));
