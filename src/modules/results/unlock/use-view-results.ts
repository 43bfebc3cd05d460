import { useEffect } from 'react';

import { ParticipantEventKey } from '~/domain/test-programme/participant-event-keys';
import { sentryService } from '~/platform/crash-reports/sentry-service';
import { clearServiceCaches } from '~/services/base/service-registry';
import { submitParticipantEvent } from '~/services/journal/participant-event-thunks';
import {
  useGetUserProgramsQuery,
  useInviteUserToSpecificProgramVersionMutation,
} from '~/services/programs/endpoints';
import { reloadTestingHistory } from '~/shared/member/reload-testing-history';
import { reloadProfile } from '~/shared/member/member-thunks';
import { removeAllJournalMealScores } from '~/store/slices/journal';
import {
  selectHasSeenModularResultsPlaybackModal,
  setCelebrationScreen,
  setShouldShowModularResultsPlaybackModal,
  type ModularResultsType,
} from '~/store/slices/results-playback';
import { useAppDispatch, useAppSelector } from '~/store/store';
import { useAppNavigation } from '~/utils/navigation';
import { within } from '~/utils/within';

import { FOUNDATIONS, shouldInviteToFoundations } from './foundations-invitation';

const eventOf: Record<ModularResultsType, string> = {
  metabolic: ParticipantEventKey.ViewYourMetabolicResults,
  microbiome: ParticipantEventKey.ViewYourMicrobiomeResults,
  'all-results': ParticipantEventKey.TaskViewYourResults,
};

const report = sentryService.reportAs({ title: 'ResultsPlayback Error' });

/** If the connection hangs, the profile opens after this time, and loads the rest later. */
const LONGEST_WAIT_MS = 10_000;

/** Returns a function that unlocks the results and opens them, even if a request fails. */
export function useViewResults(type: ModularResultsType) {
  const navigation = useAppNavigation();
  const dispatch = useAppDispatch();
  const hasSeenModal = useAppSelector(selectHasSeenModularResultsPlaybackModal);
  const forUsername = useAppSelector((state) => state.auth.emulateUser);
  const { data: programs, error } = useGetUserProgramsQuery({ forUsername });
  const [invite] = useInviteUserToSpecificProgramVersionMutation();
  useEffect(() => {
    if (error) report(error);
  }, [error]);

  async function unlock() {
    await dispatch(submitParticipantEvent({ event_type: eventOf[type] }));
    if (programs && shouldInviteToFoundations(programs)) {
      await invite({ ...FOUNDATIONS, forUsername })
        .unwrap()
        .catch(report);
    }
    // Clears all cached answers: scores are personal from now on, and members mustn't be invited twice. This
    // also removes the announcement of the results from the home tab, even if its service is slow or fails.
    await dispatch(clearServiceCaches());
    dispatch(removeAllJournalMealScores());
    await Promise.all([
      dispatch(reloadProfile()),
      // The results may have arrived while the app was open.
      reloadTestingHistory(dispatch).catch(() => undefined),
    ]);
  }

  return async function viewResults() {
    dispatch(setCelebrationScreen(type));
    if (!hasSeenModal) dispatch(setShouldShowModularResultsPlaybackModal(true));
    await within(LONGEST_WAIT_MS, unlock());
    // The back button leads from the results to the home tab, not back to this screen.
    navigation.reset({ index: 1, routes: [{ name: 'HomeTabs' }, { name: 'Profile' }] });
  };
}
