import { DSButton, DSColors, DSColumn, DSDefaultScreenHorizontalPadding, DSGrid } from 'design-system';
import { StyleSheet } from 'react-native';

import { MealTypePickerModal } from '~/shared/meal-time/MealTypePickerModal';
import { getMealType } from '~/shared/meal-time/picker-intention';
import { rawMealLoggingMealType } from '~/store/slices/meal-logging';
import { useAppSelector } from '~/store/store';
import '~/translations/en/add-meal';
import '~/translations/en/meal-logging';
import '~/translations/en/shared';
import { t } from '~/translations/i18n';

import type { useSaveMeal } from './use-save-meal';

interface Props {
  saving: ReturnType<typeof useSaveMeal>;
  isUpdatingExistingMeal: boolean;
  /** If set, there is a cancel button below the save button. */
  handleOnCancel?: () => void;
}

export function AddMealCTA({ saving, isUpdatingExistingMeal, handleOnCancel }: Props) {
  const type = getMealType('edit-unsaved', useAppSelector(rawMealLoggingMealType));
  const kind = isUpdatingExistingMeal ? 'update' : 'save';
  return (
    <DSColumn style={styles.foot}>
      <DSButton
        variant="primary"
        size="xl"
        testID="add-meal-sticky-cta"
        text={t(`add-meal-screen.${kind}.text`, { type })}
        slowText={saving.isOnItsWay ? t('saving.slow') : undefined}
        accessibilityHint={t(`add-meal-screen.${kind}.a11yHint`, { type })}
        onPress={saving.save}
      />
      {handleOnCancel ? (
        <DSButton
          variant="quaternary"
          size="xl"
          text={t('add-meal-screen.cancel.text', { type })}
          accessibilityHint={t('add-meal-screen.cancel.a11yHint', { type })}
          onPress={handleOnCancel}
        />
      ) : null}
      <MealTypePickerModal
        {...saving.timePicker}
        intention="edit-unsaved"
        confirmButtonTitle={t('journal-meal-picker-modal.cta-save')}
      />
    </DSColumn>
  );
}

const styles = StyleSheet.create({
  foot: {
    backgroundColor: DSColors.surfacePrimary,
    gap: DSGrid[8],
    paddingHorizontal: DSDefaultScreenHorizontalPadding,
    paddingTop: DSGrid[8],
  },
});
