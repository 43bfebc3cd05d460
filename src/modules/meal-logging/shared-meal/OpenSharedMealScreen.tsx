import { DSRoundButton, DSScreen, DSScreenLoader } from 'design-system';

import { analyticsService } from '~/analytics/classic/analytics-service';
import { useGetMealQuery } from '~/services/journal/endpoints';
import type { ServerMeal } from '~/services/journal/types';
import { useMealInEdit } from '~/shared/in-edit/in-edit';
import { Loaded } from '~/shared/lists/Loaded';
import { NotThere } from '~/shared/lists/NotThere';
import { useMessage } from '~/shared/messages/use-message';
import { StickyNavHeader } from '~/shared/navigation/StickyNavHeader';
import { useCallWhenInView } from '~/shared/navigation/use-call-when-in-view';
import type { RootState } from '~/store/root-reducer';
import { selectDaysSinceStudyStarted, selectShouldShowFoodScores } from '~/store/slices/auth-selectors';
import { cloneMealForEditing, startedLoggingWithEntryPoint } from '~/store/slices/meal-logging';
import { useAppSelector } from '~/store/store';
import '~/translations/en/meal-logging';
import '~/translations/en/shared';
import { t } from '~/translations/i18n';
import { useSearchNavigation, useAppRoute } from '~/utils/navigation';

/** Whether the member can log meals: from their test day on, or once they have food scores. */
const selectMayLogMeals = (state: RootState): boolean =>
  selectShouldShowFoodScores(state) || (selectDaysSinceStudyStarted(state, new Date()) ?? 0) >= 1;

/** Copies a meal that somebody has shared, and opens the copy so that the member can change and log it. */
export function OpenSharedMealScreen() {
  const { dispatch } = useMealInEdit();
  const navigation = useSearchNavigation();
  const { mealId } = useAppRoute<'OpenSharedMeal'>().params;
  const { showToast } = useMessage();
  const mayLogMeals = useAppSelector(selectMayLogMeals);
  const query = useGetMealQuery(mealId);
  const meal = query.currentData;

  const leaveWith = (body: string) => {
    showToast(body);
    navigation.goBack();
  };
  useCallWhenInView(!mayLogMeals, () => leaveWith(t('open-shared-meal.error-message-pre-test')));

  const open = (shared: ServerMeal) => {
    const track = (outcome: { success: boolean; error?: string }) =>
      analyticsService.track({ type: 'meal_share_fetched', id: mealId, ...outcome });
    try {
      dispatch(cloneMealForEditing(shared));
      dispatch(startedLoggingWithEntryPoint({ name: 'share' }));
      navigation.replace('AddMeal', {
        resetMealTimeOnDismiss: false,
        fadeIn: true,
        importingSharedMeal: true,
      });
      track({ success: true });
    } catch (error) {
      leaveWith(t('open-shared-meal.error-message'));
      track({ success: false, error: error instanceof Error ? error.message : 'Unknown error' });
    }
  };
  useCallWhenInView(meal !== undefined && mayLogMeals, () => meal && open(meal));

  return (
    <DSScreen scrollDisabled horizontalPadding={false} disableInsets>
      <StickyNavHeader
        leftItems={
          <DSRoundButton
            variant="quinary"
            size="m"
            iconName="CloseLarge"
            accessibilityLabel={t('toast.close')}
            onPress={() => navigation.goBack()}
          />
        }
      />
      <Loaded query={query} failure={{ title: t('open-shared-meal.error-message') }} notFound={<NotThere />}>
        {() => <DSScreenLoader />}
      </Loaded>
    </DSScreen>
  );
}
