import type { RootState } from '~/store/root-reducer';
import { selectProfile } from '~/store/slices/auth-selectors';

/**
 * Whether the phone knows the Classic member and what they have done. Without either, the app would ask for tests that
 * are done, and tell them to wait for a sensor that they have worn for days.
 */
export const selectIsMemberKnown = (state: RootState): boolean =>
  selectProfile(state) !== undefined && state.journal.areParticipantEventsKnown;
