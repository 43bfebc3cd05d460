import { useEffect, useState } from 'react';

import { afterInteractions } from '~/platform/deferred-work';
import { BottomModal } from '~/shared/bottom-modal/BottomModal';
import { useConfirmableSelector } from '~/store/slices/confirmable-quantity-modal';

import { DishQuantityModalContent, type ItemActions } from './DishQuantityModalContent';
import { useHighCalorieItemCheck, type OnQuantityConfirmed } from './use-high-calorie-item-check';

interface Props extends ItemActions {
  isAsking: boolean;
  onConfirm: OnQuantityConfirmed;
  onCancel: () => void;
}

/** A sheet that asks for the quantity of the food, dish or recipe that the member has picked. */
export function DishQuantityModal({ isAsking, onConfirm, onCancel, ...actions }: Props) {
  const { serving, dish } = useConfirmableSelector() ?? {};
  const [isScreenAtRest, setIsScreenAtRest] = useState(false);
  useEffect(() => {
    if (!isAsking) return;
    const cancel = afterInteractions(() => setIsScreenAtRest(true));
    return () => {
      cancel();
      setIsScreenAtRest(false);
    };
  }, [isAsking]);
  const confirmAfterCheck = useHighCalorieItemCheck();
  return (
    <BottomModal
      isOpen={isAsking && isScreenAtRest}
      setIsOpen={onCancel}
      name={serving?.food.name ?? dish?.name}
    >
      <DishQuantityModalContent
        key={serving?.id ?? dish?.id}
        {...actions}
        onConfirm={(score) => confirmAfterCheck(onConfirm, score)}
      />
    </BottomModal>
  );
}
