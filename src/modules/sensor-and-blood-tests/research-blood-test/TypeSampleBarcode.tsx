import doResearchBloodTest3 from 'assets/images/tasks/task/do-research-blood-test/research_blood_test_3.png';

import { CantScanBarcodeScreen } from '~/shared/task-screens/CantScanBarcodeScreen';
import '~/translations/en/blood-tests';
import { t } from '~/translations/i18n';

import { NIGHTINGALE_BARCODE } from './sample-barcode';

interface Props {
  /** Error message for a barcode that no tube can have. */
  wrongBarcode: string;
  onBarcode: (barcode: string) => unknown;
}

export function TypeSampleBarcode({ wrongBarcode, onBarcode }: Props) {
  return (
    <CantScanBarcodeScreen
      miniTitle={t('blood-test-research.barcode-scanner.enter-barcode')}
      title={t('blood-test-research.barcode-scanner.enter-digits')}
      imageSource={doResearchBloodTest3}
      origin="scan_nightingale_blood_test_barcode"
      submitBarcode={async (typed) => {
        if (!NIGHTINGALE_BARCODE.test(typed)) return wrongBarcode;
        await onBarcode(typed);
        return undefined;
      }}
    />
  );
}
