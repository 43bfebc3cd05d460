import { analyticsService } from '~/analytics/classic/analytics-service';
import type { PlainMeal } from '~/domain/meal/meal';
import { afterInteractions } from '~/platform/deferred-work';
import { showAlert } from '~/platform/dialogs';
import { useMessage } from '~/shared/messages/use-message';
import { useAppDispatch } from '~/store/store';
import '~/translations/en/app-messages';
import '~/translations/en/journal';
import { t } from '~/translations/i18n';
import { AppException } from '~/utils/app-exception';

import { deleteMeal } from './submit-meal';

interface Options {
  /** Called when the meal is deleted, before the message appears. For example, closes the meal's screen. */
  onDeleted?: () => void;
  /** Milliseconds until the message disappears. */
  dismissAfter?: number;
}

/** Returns a function that asks for confirmation, and then deletes a meal. */
export function useDeleteMeal({ onDeleted, dismissAfter }: Options = {}) {
  const dispatch = useAppDispatch();
  const { showToast, showGenericErrorMessage } = useMessage();

  async function remove({ id, start_at, meal_type }: PlainMeal, score: number | null | undefined) {
    if (!start_at) throw new AppException('Undefined meal id found while deleting the meal.');
    const result = await dispatch(deleteMeal({ id, start_at }));
    if (deleteMeal.rejected.match(result)) {
      const message = `Failed to delete meal. message ${result.error.message}`;
      return showGenericErrorMessage({ title: 'Journal Error', message, cause: result.error });
    }
    analyticsService.track({ type: 'meal_deleted', category: meal_type, score });
    onDeleted?.();
    afterInteractions(() => showToast(t('app-messages.meal-removed-to-journal'), { dismissAfter }));
  }

  return (meal: PlainMeal, score: number | null | undefined) =>
    showAlert({
      title: t('journal.delete-alert-title'),
      message: t('journal.delete-alert-message'),
      buttons: [
        { text: t('journal.menu-option-cancel') },
        {
          text: t('journal.delete-alert-delete-action'),
          onPress: () => void remove(meal, score),
          isDestructive: true,
        },
      ],
    });
}
