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

/** Leads to the search with which a meal begins. Its type and time are chosen by then. */
export const searchFirstFood = (): AppThunk => (dispatch) => {
  analyticsService.track({ type: 'add_to_journal_tapped', source: 'journal' });
  dispatch(startedLoggingFromSource('journal'));
  dispatch(startedLoggingWithEntryPoint({ name: 'search' }));
  navigationRef.navigate('SearchStack', { screen: 'StartMealSearchScreen', flow: 'meal-logging' });
};

/** Begins a meal that is eaten now. */
export const startMealNow = (): AppThunk => (dispatch) => {
  dispatch(resetMealLogging());
  dispatch(onMealTypeSelected(getMealType('createNow')));
  dispatch(onDateTimeSelected(getMealTime('createNow').toISOString()));
  dispatch(searchFirstFood());
};

/** On any day but today the member is asked when the meal was. */
export const startMealOnViewedDay = (): AppThunk => (dispatch, getState) => {
  if (selectIsJournalViewingDateToday(getState())) dispatch(startMealNow());
  else dispatch(setOpenMealPickerModal(true));
};
