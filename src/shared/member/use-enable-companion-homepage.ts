import type { RootState } from '~/store/root-reducer';
import {
  selectIsGreaterThanXDaysPastStudyDate,
  selectShouldShowFoodScores,
} from '~/store/slices/auth-selectors';
import { useAppSelector } from '~/store/store';

const selectIsCompanionPreResults = (state: RootState) => selectIsGreaterThanXDaysPastStudyDate(state, 1);

/** The home tab has something to say from the day after the test's start on. */
export const selectIsCompanionHomepageEnabled = (state: RootState) =>
  selectIsCompanionPreResults(state) || selectShouldShowFoodScores(state);

export const useEnableCompanionHomepage = () => useAppSelector(selectIsCompanionHomepageEnabled);

/** Before their results, members get other components than after. */
export const useEnableCompanionPreResults = () => useAppSelector(selectIsCompanionPreResults);
