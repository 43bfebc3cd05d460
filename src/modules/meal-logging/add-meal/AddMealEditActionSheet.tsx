import { DSColors } from 'design-system';
import { useImperativeHandle, useRef, useState, type Ref } from 'react';

import { analyticsService } from '~/analytics/classic/analytics-service';
import { afterInteractions } from '~/platform/deferred-work';
import { showAlert } from '~/platform/dialogs';
import { KivActionSheet, type ActionSheetHandle } from '~/shared/dialogs/KivActionSheet';
import { useMealInEdit } from '~/shared/in-edit/in-edit';
import { deleteMeal } from '~/shared/meal-logging/submit-meal';
import { MealTypePickerModal } from '~/shared/meal-time/MealTypePickerModal';
import { useMessage } from '~/shared/messages/use-message';
import { useMealLoggingState } from '~/store/slices/meal-logging';
import '~/translations/en/app-messages';
import '~/translations/en/journal';
import '~/translations/en/meal-logging';
import { t } from '~/translations/i18n';
import { AppException } from '~/utils/app-exception';
import { CapitalizeString } from '~/utils/format-text';

const TOAST_MS = 3000;

export interface EditSheetHandle extends ActionSheetHandle {
  showTimePicker: () => void;
}

interface Props {
  ref: Ref<EditSheetHandle>;
  /** The meal is a saved one. */
  editing: boolean;
  onDeleted: () => void;
}

/** What can be done to the meal as a whole: another time, or no meal at all. */
export function AddMealEditActionSheet({ ref, editing, onDeleted }: Props) {
  const { dispatch } = useMealInEdit();
  const { showToast, showGenericErrorMessage } = useMessage();
  const { meal, score } = useMealLoggingState();
  const sheet = useRef<ActionSheetHandle>(null);
  const [isPickerVisible, setIsPickerVisible] = useState(false);
  const showTimePicker = () => setIsPickerVisible(true);

  useImperativeHandle(ref, () => ({ showTimePicker, show: () => sheet.current?.show() }));

  const remove = async () => {
    if (!meal?.start_at) throw new AppException('Undefined meal id found while deleting the meal.');
    const result = await dispatch(deleteMeal({ id: meal.id, start_at: meal.start_at }));
    if (deleteMeal.rejected.match(result)) {
      const message = `Failed to delete meal. message ${result.error.message}`;
      return showGenericErrorMessage({ title: 'Journal Error', message, cause: result.error });
    }
    analyticsService.track({ type: 'meal_deleted', category: meal.meal_type, score: score?.score });
    onDeleted();
    afterInteractions(() => showToast(t('app-messages.meal-removed-to-journal'), { dismissAfter: TOAST_MS }));
  };
  const askToRemove = () =>
    showAlert({
      title: t('journal.delete-alert-title'),
      message: t('journal.delete-alert-message'),
      buttons: [
        { text: t('journal.menu-option-cancel') },
        { text: t('journal.delete-alert-delete-action'), onPress: () => void remove(), isDestructive: true },
      ],
    });

  const options = [
    { text: t('journal.menu-option-edit-timing'), run: showTimePicker },
    ...(editing ? [{ text: t('journal.menu-option-delete-meal'), run: askToRemove }] : []),
    { text: t('journal.menu-option-cancel'), run: () => undefined },
  ];
  return (
    <>
      <KivActionSheet
        ref={sheet}
        title={t('journal.menu-option-title', { type: CapitalizeString(meal?.meal_type) })}
        options={options.map(({ text }) => text)}
        destructiveButtonIndex={options.length - 1}
        tintColor={DSColors.textPrimary}
        onPress={(index) => options[index]?.run()}
      />
      <MealTypePickerModal
        isVisible={isPickerVisible}
        intention={editing ? 'edit' : 'edit-unsaved'}
        confirmButtonTitle={t(
          editing ? 'journal-meal-picker-modal.cta-update' : 'journal-meal-picker-modal.cta-save',
        )}
        dismissModal={() => setIsPickerVisible(false)}
      />
    </>
  );
}
