import { DefaultUIMessageDismissTime, useMessage } from '~/shared/messages/use-message';
import { createSetMeal } from '~/shared/test-programme/set-meals/log-set-meal';
import { useSetMealDetails } from './use-set-meal-details';
import { useAppDispatch } from '~/store/store';
import '~/translations/en/task-screens';
import { t } from '~/translations/i18n';

/**
 * Returns a function that logs the set meal, unless an earlier screen has already done so. It resolves to
 * true if the meal is logged.
 */
export function useLogSetMeal(): () => Promise<boolean> {
  const dispatch = useAppDispatch();
  const { showToast } = useMessage();
  const { setMealToEdit: logged } = useSetMealDetails();
  return async () => {
    if (logged) return true;
    const result = await dispatch(createSetMeal());
    if (createSetMeal.fulfilled.match(result)) return true;
    const body = result.payload ?? t('holding-page-content.not-recorded');
    showToast(body, { dismissAfter: DefaultUIMessageDismissTime });
    return false;
  };
}
