import { showAlert } from '~/platform/dialogs';
import { DefaultUIMessageDismissTime, useMessage } from '~/shared/messages/use-message';
import { updateSetMeal } from '~/shared/test-programme/set-meals/log-set-meal';
import { useSetMealDetails } from './use-set-meal-details';
import {
  setSelectedSetMealBarcode,
  setSetMealQuantityEaten,
  setTaskMeasurementTime,
} from '~/store/slices/task';
import { useAppDispatch, type AppThunk } from '~/store/store';
import '~/translations/en/set-meals';
import '~/translations/en/task-screens';
import { t } from '~/translations/i18n';
import { useAppNavigation } from '~/utils/navigation';

interface Told {
  selectedSetMealBarcode?: string;
  setMealQuantityEaten?: number;
  /** In ISO 8601 format. */
  selectedMeasurementTime?: string;
}

const keep =
  ({
    selectedSetMealBarcode: barcode,
    setMealQuantityEaten: share,
    selectedMeasurementTime: time,
  }: Told): AppThunk =>
  (dispatch) => {
    if (barcode !== undefined) dispatch(setSelectedSetMealBarcode(barcode));
    if (share !== undefined) dispatch(setSetMealQuantityEaten(share));
    if (time !== undefined) dispatch(setTaskMeasurementTime(time));
  };

const confirmChange = () =>
  new Promise<boolean>((resolve) =>
    showAlert({
      title: t('set-meals.confirm-modal-title'),
      message: t('set-meals.confirm-modal-message'),
      buttons: [
        { text: t('set-meals.confirm-modal-update'), onPress: () => resolve(true) },
        { text: t('set-meals.confirm-modal-cancel'), onPress: () => resolve(false) },
      ],
      isCancelable: false,
    }),
  );

/**
 * Returns a function that saves the member's answer on one screen. For a new set meal, it keeps the answer in
 * the store, and calls `goOn`. For a logged meal, it asks for confirmation and saves the change. It resolves
 * to false if saving fails.
 */
export function useSaveSetMealAnswer(): (told: Told, goOn: () => void) => Promise<boolean> {
  const dispatch = useAppDispatch();
  const navigation = useAppNavigation();
  const { showToast } = useMessage();
  const { setMealToEdit } = useSetMealDetails();
  const say = (body: string) => showToast(body, { dismissAfter: DefaultUIMessageDismissTime });

  return async (told, goOn) => {
    if (!setMealToEdit) {
      dispatch(keep(told));
      goOn();
      return true;
    }
    if (!(await confirmChange())) return true;
    const result = await dispatch(updateSetMeal({ setMealToEdit, ...told }));
    if (!updateSetMeal.fulfilled.match(result)) {
      say(result.payload ?? t('holding-page-content.not-recorded'));
      return false;
    }
    navigation.popTo('SetMealStart', { initialMode: undefined, holdingEnabled: undefined });
    say(t('task-time-measurement.snackbar-task-updated'));
    return true;
  };
}
