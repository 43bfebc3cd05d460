import { analyticsService } from '~/analytics/classic/analytics-service';
import { showAlert } from '~/platform/dialogs';
import type { ServerMeal } from '~/services/journal/types';
import { deleteMeal } from '~/shared/meal-logging/submit-meal';
import { useMessage } from '~/shared/messages/use-message';
import { useAppDispatch } from '~/store/store';
import '~/translations/en/app-messages';
import '~/translations/en/journal';
import { t } from '~/translations/i18n';

/** Returns what deletes a meal, once the member has said that they mean it. */
export function useDeleteMeal(meal: ServerMeal, score: number | undefined) {
  const dispatch = useAppDispatch();
  const { showToast, showGenericErrorMessage } = useMessage();

  async function remove() {
    const result = await dispatch(deleteMeal(meal));
    if (deleteMeal.rejected.match(result)) {
      const message = `Failed to delete meal. message ${result.error.message}`;
      return showGenericErrorMessage({ title: 'Journal Error', message, cause: result.error });
    }
    analyticsService.track({ type: 'meal_deleted', category: meal.meal_type, score });
    showToast(t('app-messages.meal-removed-to-journal'));
  }

  return () =>
    showAlert({
      title: t('journal.delete-alert-title'),
      message: t('journal.delete-alert-message'),
      buttons: [
        { text: t('journal.menu-option-cancel') },
        { text: t('journal.delete-alert-delete-action'), onPress: () => void remove(), isDestructive: true },
      ],
    });
}
