import { isTestDayOver } from '~/domain/test-programme/test-day';
import { selectResultsShippedAtDateUTRS, selectStudyStartDate } from '~/store/slices/auth-selectors';
import { useAppSelector } from '~/store/store';

/** True once the test day is over, until all results are there. */
export const useShouldShowResultsTimeline = (): boolean =>
  useAppSelector(
    (state) => isTestDayOver(selectStudyStartDate(state)) && !selectResultsShippedAtDateUTRS(state),
  );
