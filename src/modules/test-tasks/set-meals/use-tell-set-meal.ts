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
  /** An ISO text. */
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
 * Returns what takes the answer of a screen. On the way to logging a set meal it is kept, and `goOn` runs; a meal that
 * is logged is changed at once, which gives false when it fails.
 */
export function useTellSetMeal(): (told: Told, goOn: () => void) => Promise<boolean> {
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
