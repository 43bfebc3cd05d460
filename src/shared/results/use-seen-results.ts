import { ParticipantEventKey } from '~/domain/test-programme/participant-event-keys';
import { useParticipantEvents } from '~/shared/test-programme/use-participant-events';

import { useTestingHistory } from './use-testing-history';

// Participant events record which results the member has seen.

const {
  PlaybackBloodFatResults,
  PlaybackBloodSugarResults,
  PlaybackDietAssessmentResults,
  PlaybackMicrobiomeResults,
  RetestTestingCycleViewed,
  YourBacteriaIntro,
  YourGutHealthIntro,
} = ParticipantEventKey;

const modules = [
  PlaybackBloodSugarResults,
  PlaybackBloodFatResults,
  PlaybackMicrobiomeResults,
  PlaybackDietAssessmentResults,
];

const useHasSeen = (key: string) => useParticipantEvents().completedEventNames.has(key);

/** @public No screen uses this hook. */
export const useUserHasSeenBloodSugarResults = () => useHasSeen(PlaybackBloodSugarResults);
/** @public No screen uses this hook. */
export const useUserHasSeenBloodFatResults = () => useHasSeen(PlaybackBloodFatResults);
export const useUserHasSeenMicrobiomeResults = () => useHasSeen(PlaybackMicrobiomeResults);
export const useUserHasSeenDietAssessmentResults = () => useHasSeen(PlaybackDietAssessmentResults);
export const useUserHasSeenGutHealthIntro = () => useHasSeen(YourGutHealthIntro);
export const useUserHasSeenBacteriaIntro = () => useHasSeen(YourBacteriaIntro);

/** Counts each module once, even if two phones have recorded it. */
export function useNumberOfCompletedModules(): number {
  const { completedEventNames } = useParticipantEvents();
  return modules.filter((name) => completedEventNames.has(name)).length;
}

/** Returns the ids of the tests whose results the member hasn't viewed yet, oldest first. */
export function useGetUnviewedTestingCycleUUIDs(): string[] {
  const { data } = useTestingHistory();
  const { completedEvents } = useParticipantEvents();
  const viewed = completedEvents
    .filter(({ event_type }) => event_type === RetestTestingCycleViewed)
    .map(({ value }) => value);
  return data.test_results
    .flatMap(({ test_config_id }) => test_config_id || [])
    .filter((id) => !viewed.includes(id));
}
