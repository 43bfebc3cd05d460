import { startOfToday } from 'date-fns';

import { findSpecimen, getNeededSpecimens, type Specimen } from '~/domain/test-programme/specimens';
import { getStandingEvents } from '~/domain/test-programme/standing-events';
import { useMemberProgramme } from '~/shared/test-programme/member-programme';
import {
  selectIsGreaterThanXDaysPastStudyDate,
  selectMetabolicResultsShippedAt,
  selectMicrobiomeResultsShippedAt,
  selectPrimaryStudy,
} from '~/store/slices/auth-selectors';
import { useAppSelector } from '~/store/store';

/** What the results wait for, once the test day is over: the member hasn’t told of it yet. */
export function useMissingSpecimens(): Specimen[] {
  const cohort = useAppSelector((state) => selectPrimaryStudy(state)?.cohort);
  const isAfterTest = useAppSelector((state) => selectIsGreaterThanXDaysPastStudyDate(state, 1));
  const hasGutResults = Boolean(useAppSelector(selectMicrobiomeResultsShippedAt));
  const hasBloodResults = Boolean(useAppSelector(selectMetabolicResultsShippedAt));
  const programme = useMemberProgramme();
  if (!isAfterTest) return [];
  const events = getStandingEvents(programme, startOfToday());
  return getNeededSpecimens(cohort).filter(
    // What the results were made from was there, told of or not. A retest may have made up for the gut sample.
    (specimen) => !(specimen === 'gut' ? hasGutResults : hasBloodResults) && !findSpecimen(specimen, events),
  );
}

/** The blood results need the sensor as well as the sample. */
export const isBloodMissing = (missing: readonly Specimen[]): boolean =>
  missing.some((specimen) => specimen !== 'gut');
