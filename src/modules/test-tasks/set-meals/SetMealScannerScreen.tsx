import { formatSetMealBarcode } from '~/domain/set-meals/set-meal-barcodes';
import { ScannerScreen } from '~/shared/task-screens/ScannerScreen';
import { useSetMealDetails } from './use-set-meal-details';
import '~/translations/en/set-meals';
import { t } from '~/translations/i18n';
import { useAppNavigation } from '~/utils/navigation';

import { useSaveSetMealAnswer } from './use-save-set-meal-answer';

const SET_MEAL = /MEAL-[0-9,A-Z]{2}/;

/** Scans the barcode on the pack of a set meal. Ignores other barcodes. */
export function SetMealScannerScreen() {
  const navigation = useAppNavigation();
  const { isCookiesSetMeal } = useSetMealDetails();
  const saveAnswer = useSaveSetMealAnswer();
  const texts = isCookiesSetMeal ? 'set-meals.cookies' : 'set-meals';
  return (
    <ScannerScreen
      miniTitle={t(`${texts}.scan-mini-title`)}
      mainTitle={t(`${texts}.scan-title`)}
      debugFakeBarcode="MEAL-66"
      onCantScan={() => navigation.push('SetMealCantScanBarcode')}
      onBarcodeScanned={async ({ data }) => {
        const selectedSetMealBarcode = formatSetMealBarcode(data);
        if (!SET_MEAL.test(selectedSetMealBarcode)) return true;
        return saveAnswer({ selectedSetMealBarcode }, () => navigation.push('SetMealTimePicker'));
      }}
    />
  );
}
