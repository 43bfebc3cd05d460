import { useState } from 'react';

import { SetMealBarcodesCookies, SetMealBarcodesMuffins } from '~/domain/set-meals/set-meal-barcodes';
import { useDiscardAlert } from '~/shared/dialogs/use-discard-alert';
import { useSetMealDetails } from './use-set-meal-details';
import '~/translations/en/set-meals';
import { t } from '~/translations/i18n';
import { useAppNavigation } from '~/utils/navigation';

import { getBarcode } from './logged-set-meal';
import { SetMealQuestion } from './SetMealQuestion';
import { useSaveSetMealAnswer } from './use-save-set-meal-answer';

/** If the barcode can't be scanned, members choose the number that is printed below it. */
export function SetMealCantScanBarcodeScreen() {
  const navigation = useAppNavigation();
  const { isCookiesSetMeal, setMealToEdit } = useSetMealDetails();
  const [chosen, setChosen] = useState(() => getBarcode(setMealToEdit));
  const saveAnswer = useSaveSetMealAnswer();
  const askToLeave = useDiscardAlert(navigation.goBack);
  const barcodes: readonly string[] = isCookiesSetMeal ? SetMealBarcodesCookies : SetMealBarcodesMuffins;
  return (
    <SetMealQuestion
      miniTitle={t('set-meals.cant-scan-mini-title')}
      title={t('set-meals.cant-scan-title')}
      answers={barcodes.map((barcode) => ({ value: barcode, text: barcode }))}
      chosen={chosen}
      onChoose={setChosen}
      confirmText={t('set-meals.select-meal')}
      onConfirm={() =>
        saveAnswer({ selectedSetMealBarcode: chosen }, () => navigation.push('SetMealTimePicker'))
      }
      onBack={chosen ? askToLeave : navigation.goBack}
    />
  );
}
