import box from 'assets/images/tasks/retest/microbiome/manual-barcode.png';

import { LoadedScreen } from '~/shared/lists/LoadedScreen';
import { CantScanBarcodeScreen, getNumberBeforeDash } from '~/shared/task-screens/CantScanBarcodeScreen';
import { useTests } from '~/shared/test-programme/use-test-config';
import '~/translations/en/type-barcode';
import { t } from '~/translations/i18n';

import { useSubmitBoxBarcode } from './use-submit-box-barcode';

export const RetestCantScanBarcodeScreen = () => (
  <LoadedScreen query={useTests()}>{() => <TypeBoxBarcode />}</LoadedScreen>
);

function TypeBoxBarcode() {
  const { suffix, isOwn, submit } = useSubmitBoxBarcode();
  return (
    <CantScanBarcodeScreen
      miniTitle={t('type-barcode.first-part')}
      title={t('type-barcode.numbers-before-dash')}
      imageSource={box}
      origin="retest_scan_box_screen"
      submitBarcode={async (typed) => {
        const barcode = `${getNumberBeforeDash(typed)}-${suffix}`;
        if (!isOwn(barcode)) return t('type-barcode.not-your-box');
        await submit(barcode);
        return undefined;
      }}
    />
  );
}
