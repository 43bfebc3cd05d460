import { updateBloodSpotBarcode } from '~/shared/test-programme/blood-spot-cards';
import { setScannedBloodSpotBarcode } from '~/store/slices/task';
import { useAppDispatch } from '~/store/store';
import '~/translations/en/blood-test-task';
import { t } from '~/translations/i18n';
import { useAppNavigation, useAppRoute } from '~/utils/navigation';

import { SampleScanner } from '../blood-test/SampleScanner';
import { useChangeCard } from '../blood-test/use-change-card';
import { useCurrentCard } from '../blood-test/use-current-card';

// No card has this barcode.
const DEBUG_BARCODE = 'KIVT';

export function BloodSpotBarcodeScannerScreen() {
  const { existingBloodSpotCard } = useAppRoute<'BloodSpotBarcodeScanner'>().params ?? {};
  const dispatch = useAppDispatch();
  const navigation = useAppNavigation();
  const card = useCurrentCard(existingBloodSpotCard);
  const { isBusy, changeCard } = useChangeCard();

  const takeBarcode = async (barcode: string) => {
    if (card) {
      const change = updateBloodSpotBarcode({ dto: { ...card, barcode } });
      return changeCard(() => dispatch(change).unwrap(), 'blood-test-task.barcode-not-changed');
    }
    dispatch(setScannedBloodSpotBarcode(barcode));
    return navigation.push('BloodTestMeasurementTimePicker');
  };
  return (
    <SampleScanner
      miniTitle={t('blood-test-task.scan-bloodspot-card-mini-title')}
      mainTitle={t('blood-test-task.scan-bloodspot-card-title')}
      debugFakeBarcode={DEBUG_BARCODE}
      isDisabled={isBusy}
      onBarcode={takeBarcode}
      onCantScan={() =>
        navigation.push('BloodSpotCardCamera', { existingBloodSpotCard, purpose: 'blood-spot-barcode-image' })
      }
    />
  );
}
