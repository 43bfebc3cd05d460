import type { RootState } from '~/store/root-reducer';
import {
  selectIsGreaterThanXDaysPastStudyDate,
  selectShouldShowFoodScores,
} from '~/store/slices/auth-selectors';
import { useAppSelector } from '~/store/store';

const selectIsCompanionPreResults = (state: RootState) => selectIsGreaterThanXDaysPastStudyDate(state, 1);

/**
 * Whether the home tab is available: from the day after the main test day, or as soon as the member has food
 * scores.
 */
export const selectIsCompanionHomepageEnabled = (state: RootState) =>
  selectIsCompanionPreResults(state) || selectShouldShowFoodScores(state);

export const useEnableCompanionHomepage = () => useAppSelector(selectIsCompanionHomepageEnabled);

/** Whether the day after the main test day has begun. Stays true once the results are ready. */
export const useEnableCompanionPreResults = () => useAppSelector(selectIsCompanionPreResults);
