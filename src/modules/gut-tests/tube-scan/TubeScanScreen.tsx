import type { TubeKind } from '~/domain/test-programme/tube-barcodes';
import { ScannerScreen } from '~/shared/task-screens/ScannerScreen';
import '~/translations/en/scan-tube';
import { t } from '~/translations/i18n';
import { useAppNavigation, useAppRoute } from '~/utils/navigation';

import { tubeScans } from './tube-scans';
import { useCheckTube } from './use-check-tube';

export const GutHealthTestScanScreen = () => <TubeScanScreen kind="gut_health_tube" />;
export const BloodTestTassoScanScreen = () => <TubeScanScreen kind="tasso_blood_tube" />;

/** Scans a tube, and checks that it belongs to the member and to the current test. */
function TubeScanScreen({ kind }: { kind: TubeKind }) {
  const navigation = useAppNavigation();
  const { params } = useAppRoute<'GutHealthTestScan'>();
  const checkTube = useCheckTube(kind);
  const { miniTitle, mainTitle, debugBarcode, typing } = tubeScans[kind];
  return (
    <ScannerScreen
      miniTitle={t(miniTitle)}
      mainTitle={t(mainTitle)}
      debugFakeBarcode={debugBarcode}
      onCantScan={() => navigation.navigate(typing.route, params)}
      onBarcodeScanned={({ data }) => {
        const errorType = checkTube(data, debugBarcode);
        if (errorType) navigation.navigate('WrongBarcodeScan', { scanType: kind, errorType });
      }}
    />
  );
}
