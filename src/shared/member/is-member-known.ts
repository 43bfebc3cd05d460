import type { RootState } from '~/store/root-reducer';
import { selectProfile, selectShouldShowFoodScores } from '~/store/slices/auth-selectors';
import type { JournalState } from '~/store/slices/journal';

/** Phones that were used before this was noted know them by what they keep. */
const areEventsKnown = ({ areParticipantEventsKnown, participantEvents }: JournalState) =>
  areParticipantEventsKnown || participantEvents.ids.length > 0;

/**
 * Whether the phone knows the Classic member and, until they have results, what they have done. Without that, the app
 * would ask for tests that are done, and tell them to wait for a sensor that they have worn for days.
 */
export const selectIsMemberKnown = (state: RootState): boolean =>
  selectProfile(state) !== undefined && (areEventsKnown(state.journal) || selectShouldShowFoodScores(state));
