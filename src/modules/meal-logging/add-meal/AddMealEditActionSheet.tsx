import { DSColors } from 'design-system';
import { useImperativeHandle, useRef, useState, type Ref } from 'react';

import { KivActionSheet, type ActionSheetHandle } from '~/shared/dialogs/KivActionSheet';
import { MealTypePickerModal } from '~/shared/meal-time/MealTypePickerModal';
import { useMealLoggingState } from '~/store/slices/meal-logging';
import '~/translations/en/journal';
import '~/translations/en/meal-logging';
import { t } from '~/translations/i18n';
import { CapitalizeString } from '~/utils/format-text';

export interface EditSheetHandle extends ActionSheetHandle {
  showTimePicker: () => void;
}

interface Props {
  ref: Ref<EditSheetHandle>;
  /** Whether the meal is already saved in the diary. */
  editing: boolean;
  onDelete: () => void;
}

/** Lets the member change the type and time of the meal, or delete a saved meal. */
export function AddMealEditActionSheet({ ref, editing, onDelete }: Props) {
  const { meal } = useMealLoggingState();
  const sheet = useRef<ActionSheetHandle>(null);
  const [isPickerVisible, setIsPickerVisible] = useState(false);
  const showTimePicker = () => setIsPickerVisible(true);

  useImperativeHandle(ref, () => ({ showTimePicker, show: () => sheet.current?.show() }));

  const options = [
    { text: t('journal.menu-option-edit-timing'), run: showTimePicker },
    ...(editing ? [{ text: t('journal.menu-option-delete-meal'), run: onDelete }] : []),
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
