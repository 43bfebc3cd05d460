import { analyticsService } from '~/analytics/classic/analytics-service';
import { getMealTime, getMealType } from '~/shared/meal-time/picker-intention';
import { selectIsJournalViewingDateToday, setOpenMealPickerModal } from '~/store/slices/journal';
import {
  onDateTimeSelected,
  onMealTypeSelected,
  resetMealLogging,
  startedLoggingFromSource,
  startedLoggingWithEntryPoint,
} from '~/store/slices/meal-logging';
import type { AppThunk } from '~/store/store';
import { navigationRef } from '~/utils/navigation';

/** Opens the search for the first food of a meal. Set the type and time of the meal before you call this. */
export const searchFirstFood = (): AppThunk => (dispatch) => {
  analyticsService.track({ type: 'add_to_journal_tapped', source: 'journal' });
  dispatch(startedLoggingFromSource('journal'));
  dispatch(startedLoggingWithEntryPoint({ name: 'search' }));
  navigationRef.navigate('SearchStack', { screen: 'StartMealSearchScreen', flow: 'meal-logging' });
};

/** Starts a meal with the current time. */
export const startMealNow = (): AppThunk => (dispatch) => {
  dispatch(resetMealLogging());
  dispatch(onMealTypeSelected(getMealType('createNow')));
  dispatch(onDateTimeSelected(getMealTime('createNow').toISOString()));
  dispatch(searchFirstFood());
};

/** Starts a meal on the day that the diary shows. If that isn't today, asks for the time first. */
export const startMealOnViewedDay = (): AppThunk => (dispatch, getState) => {
  if (selectIsJournalViewingDateToday(getState())) dispatch(startMealNow());
  else dispatch(setOpenMealPickerModal(true));
};
