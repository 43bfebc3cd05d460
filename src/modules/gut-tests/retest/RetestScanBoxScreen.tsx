import { useState } from 'react';

import { LoadedScreen } from '~/shared/lists/LoadedScreen';
import { DefaultUIMessageDismissTime, useMessage } from '~/shared/messages/use-message';
import { ScannerScreen } from '~/shared/task-screens/ScannerScreen';
import { useTests } from '~/shared/test-programme/use-test-config';
import '~/translations/en/microbiome-retest';
import { t } from '~/translations/i18n';
import { useAppNavigation } from '~/utils/navigation';

import { useSubmitBoxBarcode } from './use-submit-box-barcode';

/** Suggested in end-to-end tests, which can't scan a barcode. No kit has this one. */
const DEBUG_BARCODE = '000000-BOX2';

/** Asks the member to scan the box of their retest kit, and checks that it is the right one. */
export const RetestScanBoxScreen = () => <LoadedScreen query={useTests()}>{() => <ScanBox />}</LoadedScreen>;

function ScanBox() {
  const navigation = useAppNavigation();
  const { showToast } = useMessage();
  const { isOwn, submit } = useSubmitBoxBarcode();
  const [isSubmitting, setIsSubmitting] = useState(false);

  const takeBarcode = async (barcode: string) => {
    if (barcode !== DEBUG_BARCODE && !isOwn(barcode)) {
      showToast(t('microbiome-retest.scan-box.incorrect-barcode'), {
        dismissAfter: DefaultUIMessageDismissTime,
      });
      return;
    }
    setIsSubmitting(true);
    await submit(barcode);
    setIsSubmitting(false);
  };
  return (
    <ScannerScreen
      miniTitle={t('microbiome-retest.scan-box.mini-title')}
      mainTitle={t('microbiome-retest.scan-box.main-title')}
      debugFakeBarcode={DEBUG_BARCODE}
      isDisabled={isSubmitting}
      onCantScan={() => navigation.navigate('RetestCantScanBarcode')}
      onBarcodeScanned={({ data }) => void takeBarcode(data)}
    />
  );
}
