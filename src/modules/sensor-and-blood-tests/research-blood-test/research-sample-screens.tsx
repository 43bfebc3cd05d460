import type { BloodSpotCard } from '~/domain/test-programme/blood-tests-of-day';
import { updateBloodSpotBarcode } from '~/shared/test-programme/blood-spot-cards';
import { clearScannedBloodSpotBarcode, setScannedBloodSpotBarcode } from '~/store/slices/task';
import { useAppDispatch } from '~/store/store';
import '~/translations/en/blood-test-task';
import '~/translations/en/blood-tests';
import { t } from '~/translations/i18n';
import { useAppNavigation, useAppRoute } from '~/utils/navigation';

import { SampleScanner } from '../blood-test/SampleScanner';
import { useChangeCard } from '../blood-test/use-change-card';
import { useCurrentCard } from '../blood-test/use-current-card';
import { DEBUG_BARCODE, NIGHTINGALE_BARCODE } from './sample-barcode';
import { SampleInstructions, SamplePackageInstructions } from './sample-instructions';
import { TypeSampleBarcode } from './TypeSampleBarcode';

// Screens for the research blood sample of the first test. It is logged as a blood spot card.

export function ResearchBloodTestBarcodeScannerScreen() {
  const { existingBloodSpotCard } = useAppRoute<'ResearchBloodTestBarcodeScanner'>().params ?? {};
  const navigation = useAppNavigation();
  const { isBusy, takeBarcode } = useSampleBarcode(existingBloodSpotCard);
  return (
    <SampleScanner
      miniTitle={t('blood-test-research.barcode-scanner.mini-title')}
      mainTitle={t('blood-test-research.barcode-scanner.title')}
      debugFakeBarcode={DEBUG_BARCODE}
      isDisabled={isBusy}
      // Ignores the other barcodes on the box.
      onBarcode={async (barcode) => (NIGHTINGALE_BARCODE.test(barcode) ? takeBarcode(barcode) : undefined)}
      onCantScan={() => navigation.push('ResearchBloodTestCantScanBarcode', { existingBloodSpotCard })}
    />
  );
}

export function ResearchBloodTestCantScanBarcodeScreen() {
  const { existingBloodSpotCard } = useAppRoute<'ResearchBloodTestCantScanBarcode'>().params ?? {};
  const { takeBarcode } = useSampleBarcode(existingBloodSpotCard);
  return (
    <TypeSampleBarcode
      wrongBarcode={t('blood-test-research.barcode-scanner.incorrect-match')}
      onBarcode={takeBarcode}
    />
  );
}

function useSampleBarcode(existingCard: BloodSpotCard | undefined) {
  const dispatch = useAppDispatch();
  const navigation = useAppNavigation();
  const card = useCurrentCard(existingCard);
  const { isBusy, changeCard } = useChangeCard();
  const takeBarcode = async (barcode: string) => {
    if (card) {
      const change = updateBloodSpotBarcode({ dto: { ...card, barcode } });
      return changeCard(() => dispatch(change).unwrap(), 'blood-test-task.test-barcode-not-changed');
    }
    dispatch(setScannedBloodSpotBarcode(barcode));
    return navigation.push('ResearchBloodTestInstructions');
  };
  return { isBusy, takeBarcode };
}

export function ResearchBloodTestInstructionsScreen() {
  const dispatch = useAppDispatch();
  const navigation = useAppNavigation();
  const scanAgain = () => {
    dispatch(clearScannedBloodSpotBarcode());
    navigation.goBack();
  };
  return (
    <SampleInstructions
      onNext={() => navigation.push('ResearchBloodTestPackageInstructions')}
      onClose={scanAgain}
    />
  );
}

export function ResearchBloodTestPackageInstructionsScreen() {
  const navigation = useAppNavigation();
  return (
    <SamplePackageInstructions
      onNext={() => navigation.push('BloodTestMeasurementTimePicker')}
      onClose={navigation.goBack}
    />
  );
}
