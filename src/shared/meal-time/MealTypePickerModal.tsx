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
  /** Once the choice stands in the meal. */
  onConfirm?: () => void;
  /** The member left without a choice. */
  onCancel?: () => void;
  dismissModal: () => void;
}

/** Asks what meal it is and when it is eaten, and writes the answer into the meal in edit. */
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

/** Each showing begins anew with the time as it is then. */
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
