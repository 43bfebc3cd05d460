import type { RootState } from '~/store/root-reducer';
import { selectProfile, selectShouldShowFoodScores } from '~/store/slices/auth-selectors';

/**
 * Whether the member's events have been loaded. `areParticipantEventsKnown` is missing in the saved state of
 * older app versions, so saved events count as well.
 */
export const selectAreEventsKnown = ({ journal }: RootState): boolean =>
  journal.areParticipantEventsKnown || journal.participantEvents.ids.length > 0;

/**
 * Whether the phone has the Classic member's profile and, until their results are ready, their events.
 * Without the events, the app would ask for tests that are already done.
 */
export const selectIsMemberKnown = (state: RootState): boolean =>
  selectProfile(state) !== undefined && (selectAreEventsKnown(state) || selectShouldShowFoodScores(state));
