import {
  selectIsGreaterThanXDaysPastStudyDate,
  selectResultsShippedAtDateUTRS,
} from '~/store/slices/auth-selectors';
import { useAppSelector } from '~/store/store';

/** From the day after the test on, until all results are there. */
export const useShouldShowResultsTimeline = (): boolean =>
  useAppSelector(
    (state) => selectIsGreaterThanXDaysPastStudyDate(state, 1) && !selectResultsShippedAtDateUTRS(state),
  );
