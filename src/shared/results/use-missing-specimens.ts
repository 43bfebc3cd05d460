import { findSpecimen, getNeededSpecimens, type Specimen } from '~/domain/test-programme/specimens';
import { useParticipantEvents } from '~/shared/test-programme/use-participant-events';
import {
  selectIsGreaterThanXDaysPastStudyDate,
  selectMicrobiomeResultsShippedAt,
  selectPrimaryStudy,
} from '~/store/slices/auth-selectors';
import { useAppSelector } from '~/store/store';

/** What the results wait for, once the test day is over: the member hasn’t told of it yet. */
export function useMissingSpecimens(): Specimen[] {
  const cohort = useAppSelector((state) => selectPrimaryStudy(state)?.cohort);
  const isAfterTest = useAppSelector((state) => selectIsGreaterThanXDaysPastStudyDate(state, 1));
  const hasGutResults = Boolean(useAppSelector(selectMicrobiomeResultsShippedAt));
  const { completedEvents } = useParticipantEvents();
  if (!isAfterTest) return [];
  return getNeededSpecimens(cohort).filter(
    // A retest may have made up for the gut sample.
    (specimen) => !findSpecimen(specimen, completedEvents) && !(specimen === 'gut' && hasGutResults),
  );
}
