import { useState } from 'react';

import { afterInteractions } from '~/platform/deferred-work';
import { BottomModal } from '~/shared/bottom-modal/BottomModal';
import { useJournalViewingDateAsDate } from '~/store/slices/journal';
import {
  onDateTimeSelected,
  onMealTypeSelected,
  rawMealLoggingMeal,
  resetMealLogging,
} from '~/store/slices/meal-logging';
import { useAppDispatch, useAppSelector } from '~/store/store';

import { MealTypeAndTimePicker } from './MealTypeAndTimePicker';
import {
  getMealTime,
  getMealType,
  getMealTypePickerTitle,
  startsNewMeal,
  type MealTimeIntention,
} from './picker-intention';

interface Props {
  isVisible: boolean;
  intention?: MealTimeIntention;
  confirmButtonTitle?: string;
  /** Called after the choice is saved in the meal. */
  onConfirm?: () => void;
  /** Called if the member closes the picker without a choice. */
  onCancel?: () => void;
  dismissModal: () => void;
}

/** Asks for the type and the time of a meal, and saves them in the meal in edit. */
export function MealTypePickerModal({ isVisible, dismissModal, onCancel, ...props }: Props) {
  const cancel = () => {
    dismissModal();
    onCancel?.();
  };
  return (
    <BottomModal isOpen={isVisible} setIsOpen={cancel} shouldShowCloseButton={false}>
      <Picker {...props} dismissModal={dismissModal} />
    </BottomModal>
  );
}

/** Mounted each time that the sheet opens, so it starts with the current time. */
function Picker({
  intention = 'createNow',
  confirmButtonTitle,
  onConfirm,
  dismissModal,
}: Omit<Props, 'isVisible' | 'onCancel'>) {
  const dispatch = useAppDispatch();
  const meal = useAppSelector(rawMealLoggingMeal);
  const journalDate = useJournalViewingDateAsDate();
  const [date, setDate] = useState(() => getMealTime(intention, journalDate, meal?.start_at));
  const [type, setType] = useState(() => getMealType(intention, meal?.meal_type));

  const confirm = () => {
    dismissModal();
    afterInteractions(() => {
      if (startsNewMeal(intention)) dispatch(resetMealLogging());
      dispatch(onMealTypeSelected(type));
      dispatch(onDateTimeSelected(date.toISOString()));
      onConfirm?.();
    });
  };

  return (
    <MealTypeAndTimePicker
      title={getMealTypePickerTitle(date, intention)}
      selectedDate={date}
      selectedType={type}
      confirmButtonTitle={confirmButtonTitle}
      mode="datetime"
      onDateChange={setDate}
      onMealTypeSelected={setType}
      onContinue={confirm}
    />
  );
}
