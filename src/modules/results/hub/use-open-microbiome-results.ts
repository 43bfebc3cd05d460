import { ParticipantEventKey } from '~/domain/test-programme/participant-event-keys';
import { submitParticipantEvent } from '~/services/journal/participant-event-thunks';
import {
  useGetUnviewedTestingCycleUUIDs,
  useUserHasSeenGutHealthIntro,
  useUserHasSeenMicrobiomeResults,
} from '~/shared/results/use-seen-results';
import { useNumberOfTestingCycles } from '~/shared/results/use-testing-history';
import { useAppDispatch } from '~/store/store';
import { useAppNavigation } from '~/utils/navigation';

/**
 * Returns a function that opens the gut results. The first results, and those of each retest, begin with a
 * film.
 */
export function useOpenMicrobiomeResults() {
  const navigation = useAppNavigation();
  const dispatch = useAppDispatch();
  const hasRetestResults = useNumberOfTestingCycles() > 1;
  const hasNewResults = useGetUnviewedTestingCycleUUIDs().length > 0;
  const hasSeenResults = useUserHasSeenMicrobiomeResults();
  const hasSeenIntro = useUserHasSeenGutHealthIntro();

  const record = (event_type: string) =>
    void dispatch(submitParticipantEvent({ event_type, source: 'profile' }));

  return function openMicrobiomeResults() {
    if (!hasSeenResults) record(ParticipantEventKey.PlaybackMicrobiomeResults);
    if (hasRetestResults && hasNewResults) {
      navigation.push('UnderstandingYourMicrobiomeRetestResults', { entryPoint: 'profile' });
    } else if (hasRetestResults || hasSeenIntro) navigation.push('YourGutHealth');
    else {
      navigation.push('ResultsPlaybackVideo', { videoType: 'microbiome' });
      record(ParticipantEventKey.YourGutHealthIntro);
    }
  };
}
