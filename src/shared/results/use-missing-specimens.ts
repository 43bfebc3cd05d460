import { startOfToday } from 'date-fns';

import { findSpecimen, getNeededSpecimens, type Specimen } from '~/domain/test-programme/specimens';
import { getValidEvents } from '~/domain/test-programme/valid-events';
import { isTestDayOver } from '~/domain/test-programme/test-day';
import { useMemberProgramme } from '~/shared/test-programme/member-programme';
import {
  selectMetabolicResultsShippedAt,
  selectMicrobiomeResultsShippedAt,
  selectPrimaryStudy,
  selectStudyStartDate,
} from '~/store/slices/auth-selectors';
import { useAppSelector } from '~/store/store';

/**
 * Returns what the results still lack: samples that aren't logged as sent, or a sensor that isn't logged as
 * applied. Empty until the test day is over.
 */
export function useMissingSpecimens(): Specimen[] {
  const cohort = useAppSelector((state) => selectPrimaryStudy(state)?.cohort);
  const isAfterTest = useAppSelector((state) => isTestDayOver(selectStudyStartDate(state)));
  const hasGutResults = Boolean(useAppSelector(selectMicrobiomeResultsShippedAt));
  const hasBloodResults = Boolean(useAppSelector(selectMetabolicResultsShippedAt));
  const programme = useMemberProgramme();
  if (!isAfterTest) return [];
  const events = getValidEvents(programme, startOfToday());
  return getNeededSpecimens(cohort).filter(
    // Results show that a sample arrived, even if the member never logged it. The gut sample may be that of a retest.
    (specimen) => !(specimen === 'gut' ? hasGutResults : hasBloodResults) && !findSpecimen(specimen, events),
  );
}

/** Whether the blood sample or the sensor is missing. The blood results need both. */
export const isBloodMissing = (missing: readonly Specimen[]): boolean =>
  missing.some((specimen) => specimen !== 'gut');
