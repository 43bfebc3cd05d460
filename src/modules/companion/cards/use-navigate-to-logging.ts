import { analyticsService } from '~/analytics/classic/analytics-service';
import { getMealTime, getMealType } from '~/shared/meal-time/picker-intention';
import {
  onDateTimeSelected,
  onMealTypeSelected,
  resetMealLogging,
  startedLoggingFromSource,
  startedLoggingWithEntryPoint,
} from '~/store/slices/meal-logging';
import { useAppDispatch } from '~/store/store';
import { useAppNavigation } from '~/utils/navigation';

/** Returns a function that starts logging a meal eaten now. */
export function useNavigateToLogging(source: string) {
  const dispatch = useAppDispatch();
  const navigation = useAppNavigation();
  return () => {
    analyticsService.track({ type: 'add_to_journal_tapped', source });
    dispatch(startedLoggingFromSource('companion'));
    dispatch(resetMealLogging());
    dispatch(onMealTypeSelected(getMealType('createNow')));
    dispatch(onDateTimeSelected(getMealTime('createNow').toISOString()));
    dispatch(startedLoggingWithEntryPoint({ name: 'search' }));
    navigation.navigate('SearchStack', { screen: 'StartMealSearchScreen', flow: 'meal-logging' });
  };
}
