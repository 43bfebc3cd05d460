import type { TubeKind } from '~/domain/test-programme/tube-barcodes';
import { CantScanBarcodeScreen, getNumberBeforeDash } from '~/shared/task-screens/CantScanBarcodeScreen';
import '~/translations/en/scan-tube';
import '~/translations/en/type-barcode';
import { t } from '~/translations/i18n';
import { useAppNavigation } from '~/utils/navigation';

import { tubeScans } from './tube-scans';
import { useCheckTube } from './use-check-tube';

export const GutHealthTestCantScanBarcodeScreen = () => <TypeTubeBarcodeScreen kind="gut_health_tube" />;
export const BloodTestTassoCantScanBarcodeScreen = () => <TypeTubeBarcodeScreen kind="tasso_blood_tube" />;

function TypeTubeBarcodeScreen({ kind }: { kind: TubeKind }) {
  const navigation = useAppNavigation();
  const checkTube = useCheckTube(kind);
  const { origin, typing } = tubeScans[kind];
  return (
    <CantScanBarcodeScreen
      miniTitle={t(typing.miniTitle)}
      title={t(typing.title)}
      imageSource={typing.image}
      origin={origin}
      submitBarcode={async (typed) => {
        const errorType = checkTube(getNumberBeforeDash(typed) + typing.suffix);
        if (errorType === 'missing_configuration') {
          return t('testing-barcode-scan.failure-body.missing-configuration-short');
        }
        if (errorType === 'invalid_format') return t('type-barcode.not-your-tube');
        if (errorType) navigation.navigate('WrongBarcodeScan', { scanType: kind, errorType });
        return undefined;
      }}
    />
  );
}
