import tube from 'assets/images/tasks/task/do-gut-health-test/scan_tube.png';
import wrongTube from 'assets/images/tasks/task/do-gut-health-test/wrong_tube.png';
import bloodTube from 'assets/images/tasks/task/do-research-blood-test/research_blood_test_3.png';
import wrongBloodTube from 'assets/images/tasks/task/scan-barcode/scan_wrong_tube_barcode.png';

import { GUT_HEALTH_BARCODE_SUFFIX, type TubeKind } from '~/domain/test-programme/tube-barcodes';
import '~/translations/en/scan-tube';
import '~/translations/en/type-barcode';

/** Settings of the scanner for each kind of tube. */
export const tubeScans = {
  gut_health_tube: {
    miniTitle: 'scan-tube.gut-health-test.mini-title',
    mainTitle: 'scan-tube.gut-health-test.main-title',
    wrongTube,
    origin: 'scan_gut_health_test_barcode',
    // Suggested in end-to-end tests, which can't scan a barcode. No tube has this one.
    debugBarcode: '0000000-STOOL1',
    typing: {
      route: 'GutHealthTestCantScanBarcode',
      miniTitle: 'type-barcode.first-part',
      title: 'type-barcode.numbers-before-dash',
      image: tube,
      suffix: GUT_HEALTH_BARCODE_SUFFIX,
    },
    instructions: 'DoGutHealthTest',
    /** Screens that close once the right tube has been scanned. */
    doneRoutes: ['GutHealthTestScanInstructions', 'GutHealthTestScan', 'GutHealthTestCantScanBarcode'],
  },
  tasso_blood_tube: {
    miniTitle: 'scan-tube.blood-test.mini-title',
    mainTitle: 'scan-tube.blood-test.main-title',
    wrongTube: wrongBloodTube,
    origin: 'scan_blood_test_barcode',
    debugBarcode: '0000000',
    typing: {
      route: 'BloodTestTassoCantScanBarcode',
      miniTitle: 'type-barcode.from-sticker',
      title: 'type-barcode.number-on-sticker',
      image: bloodTube,
      suffix: '',
    },
    instructions: 'BloodTestTassoInstructions',
    doneRoutes: ['DoYourBloodTest', 'BloodTestTassoScan', 'BloodTestTassoCantScanBarcode'],
  },
} as const satisfies Record<TubeKind, object>;
