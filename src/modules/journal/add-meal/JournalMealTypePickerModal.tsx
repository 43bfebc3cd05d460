import { MealTypePickerModal } from '~/shared/meal-time/MealTypePickerModal';
import { setOpenMealPickerModal } from '~/store/slices/journal';
import { useAppDispatch, useAppSelector } from '~/store/store';

import { searchFirstFood } from './start-meal';

/**
 * Asks for the type and time of a meal on the day that the diary shows. Opens when `openMealPicker` is true.
 */
export function JournalMealTypePickerModal() {
  const dispatch = useAppDispatch();
  return (
    <MealTypePickerModal
      intention="createOnJournalDate"
      isVisible={useAppSelector((state) => state.journal.openMealPicker)}
      dismissModal={() => dispatch(setOpenMealPickerModal(false))}
      onConfirm={() => dispatch(searchFirstFood())}
    />
  );
}
