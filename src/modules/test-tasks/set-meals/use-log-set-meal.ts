import { extractErrorMessage } from '~/services/base/fetch-error';
import { DefaultUIMessageDismissTime, useMessage } from '~/shared/messages/use-message';
import { createSetMeal } from '~/shared/test-programme/set-meals/log-set-meal';
import { useSetMealDetails } from './use-set-meal-details';
import { useAppDispatch } from '~/store/store';

/** Returns what logs the set meal, unless an earlier screen has done so, and tells whether it is logged. */
export function useLogSetMeal(): () => Promise<boolean> {
  const dispatch = useAppDispatch();
  const { showToast } = useMessage();
  const { setMealToEdit: logged } = useSetMealDetails();
  return async () => {
    try {
      if (!logged) await dispatch(createSetMeal()).unwrap();
      return true;
    } catch (failure) {
      showToast(extractErrorMessage(failure), { dismissAfter: DefaultUIMessageDismissTime });
      return false;
    }
  };
}
