import { useState } from 'react';

import { getAmounts, getPackSize } from '~/domain/set-meals/set-meal-amounts';
import { useSetMealDetails } from './use-set-meal-details';
import '~/translations/en/set-meals';
import { t } from '~/translations/i18n';
import { useAppNavigation } from '~/utils/navigation';
import { roundToStep } from '~/utils/quantities';

import { getBarcode, getShareEaten } from './logged-set-meal';
import { SetMealQuestion } from './SetMealQuestion';
import { useSaveSetMealAnswer } from './use-save-set-meal-answer';

/** Asks how many muffins or cookies were eaten. */
export function SetMealQuantitySelectionScreen() {
  const navigation = useAppNavigation();
  const { isCookiesSetMeal, selectedSetMealBarcode, setMealToEdit } = useSetMealDetails();
  const packSize = getPackSize(selectedSetMealBarcode ?? getBarcode(setMealToEdit));
  const [chosen, setChosen] = useState(() => {
    const share = getShareEaten(setMealToEdit);
    return share === undefined ? undefined : roundToStep(share * packSize, 0.5);
  });
  const saveAnswer = useSaveSetMealAnswer();
  const confirm = () => {
    const share = (chosen ?? 0) / packSize;
    return saveAnswer({ setMealQuantityEaten: share }, () => {
      if (share === 1) navigation.push('SetMealFastingInfo');
      else navigation.push('SetMealReachOut', { quantity: share });
    });
  };
  const rowText = isCookiesSetMeal
    ? 'set-meals.cookies.out-of-total-cookies'
    : 'set-meals.out-of-total-muffins';
  return (
    <SetMealQuestion
      miniTitle={t('set-meals.amount-eaten')}
      title={t(
        isCookiesSetMeal
          ? 'set-meals.cookies.quantity-selection-title'
          : 'set-meals.quantity-selection-title',
      )}
      answers={getAmounts(packSize).map((quantity) => ({
        value: quantity,
        text: t(rowText, { quantity, count: packSize }),
      }))}
      chosen={chosen}
      onChoose={setChosen}
      confirmText={t('set-meals.adjust-quantity')}
      onConfirm={confirm}
      onBack={navigation.goBack}
    />
  );
}
