import type { BloodSpotCard } from '~/domain/test-programme/blood-tests-of-day';
import { lazyScreen } from '~/shared/navigation/lazy-screen';
import type { ScreensGroup } from '~/shared/navigation/root-stack';
import type { TaskRouteParams } from '~/shared/navigation/task-route-params';

/** The logged test that the member is changing. Missing for a new test. */
type LoggedTest = { existingBloodSpotCard?: BloodSpotCard } | undefined;

declare module '~/utils/navigation' {
  interface AppRoutes {
    LibreLoginInfo: undefined;
    ApplyBloodSugarSensor: TaskRouteParams;
    TestBloodSugarSensor: TaskRouteParams;
    CheckBloodSugarSensor: TaskRouteParams;
    RemoveBloodSugarSensor: TaskRouteParams;
    DoYourBloodTest: ({ existingBloodSpotCard?: BloodSpotCard } & NonNullable<TaskRouteParams>) | undefined;
    BloodTestTassoInstructions: { initialMode?: number } | undefined;
    BloodTestTassoQuantityPicker: undefined;
    BloodResultsReachOut: undefined;
    BloodTestTassoConfirmation: undefined;
    BloodSpotCardCamera: {
      existingBloodSpotCard?: BloodSpotCard;
      purpose: 'blood-spot-card-image' | 'blood-spot-barcode-image';
    };
    BloodSpotBarcodeScanner: LoggedTest;
    BloodTestMeasurementTimePicker: LoggedTest;
    BloodTestPostSample: undefined;
    MailBloodSample: TaskRouteParams;
    PrepareForBloodTestTasso: TaskRouteParams;
    ResearchBloodTestInstructions: undefined;
    ResearchBloodTestPackageInstructions: undefined;
    ResearchBloodTestBarcodeScanner: LoggedTest;
    ResearchBloodTestCantScanBarcode: LoggedTest;
    FastBeforeBloodTestResearch: TaskRouteParams;
    DoBloodTestResearch: TaskRouteParams;
    RetestResearchBloodTestScanBarcode: undefined;
    RetestResearchBloodTestCantScanBarcode: undefined;
    RetestResearchBloodTestInstructions: undefined;
    RetestResearchBloodTestPackageInstructions: undefined;
    RetestResearchBloodTestMeasurementTimePicker: undefined;
    RetestResearchBloodTestPostSample: undefined;
  }
}

const LibreLoginDetailsScreen = lazyScreen(
  async () => (await import('./reader-app/LibreLoginDetailsScreen')).LibreLoginDetailsScreen,
);
const ApplyBloodSugarSensorScreen = lazyScreen(
  async () => (await import('./apply-sensor/ApplyBloodSugarSensorScreen')).ApplyBloodSugarSensorScreen,
);
const CheckBloodSugarSensorScreen = lazyScreen(
  async () => (await import('./check-sensor/CheckBloodSugarSensorScreen')).CheckBloodSugarSensorScreen,
);
const TestBloodSugarSensorScreen = lazyScreen(
  async () => (await import('./test-sensor/TestBloodSugarSensorScreen')).TestBloodSugarSensorScreen,
);
const RemoveBloodSugarSensorScreen = lazyScreen(
  async () => (await import('./remove-sensor/RemoveBloodSugarSensorScreen')).RemoveBloodSugarSensorScreen,
);

const DoYourBloodTestScreen = lazyScreen(
  async () => (await import('./blood-test/DoYourBloodTestScreen')).DoYourBloodTestScreen,
);
const BloodTestMeasurementTimePickerScreen = lazyScreen(
  async () =>
    (await import('./blood-test/BloodTestMeasurementTimePickerScreen')).BloodTestMeasurementTimePickerScreen,
);
const BloodTestPostSampleScreen = lazyScreen(
  async () => (await import('./blood-test/BloodTestPostSampleScreen')).BloodTestPostSampleScreen,
);
const BloodSpotCardCameraScreen = lazyScreen(
  async () => (await import('./blood-spot-card/BloodSpotCardCameraScreen')).BloodSpotCardCameraScreen,
);
const BloodSpotBarcodeScannerScreen = lazyScreen(
  async () => (await import('./blood-spot-card/BloodSpotBarcodeScannerScreen')).BloodSpotBarcodeScannerScreen,
);
const MailBloodSampleScreen = lazyScreen(
  async () => (await import('./mail-blood-sample/MailBloodSampleScreen')).MailBloodSampleScreen,
);
const PrepareForBloodTestTassoScreen = lazyScreen(
  async () =>
    (await import('./prepare-for-device/PrepareForBloodTestTassoScreen')).PrepareForBloodTestTassoScreen,
);

const deviceScreens = () => import('./collection-device/device-screens');
const BloodTestTassoInstructionsScreen = lazyScreen(
  async () => (await deviceScreens()).BloodTestTassoInstructionsScreen,
);
const BloodTestTassoQuantityPickerScreen = lazyScreen(
  async () => (await deviceScreens()).BloodTestTassoQuantityPickerScreen,
);
const BloodTestTassoReachOutScreen = lazyScreen(
  async () => (await deviceScreens()).BloodTestTassoReachOutScreen,
);
const BloodTestTassoConfirmationScreen = lazyScreen(
  async () => (await deviceScreens()).BloodTestTassoConfirmationScreen,
);

const researchSampleScreens = () => import('./research-blood-test/research-sample-screens');
const ResearchBloodTestBarcodeScannerScreen = lazyScreen(
  async () => (await researchSampleScreens()).ResearchBloodTestBarcodeScannerScreen,
);
const ResearchBloodTestCantScanBarcodeScreen = lazyScreen(
  async () => (await researchSampleScreens()).ResearchBloodTestCantScanBarcodeScreen,
);
const ResearchBloodTestInstructionsScreen = lazyScreen(
  async () => (await researchSampleScreens()).ResearchBloodTestInstructionsScreen,
);
const ResearchBloodTestPackageInstructionsScreen = lazyScreen(
  async () => (await researchSampleScreens()).ResearchBloodTestPackageInstructionsScreen,
);

const retestScreens = () => import('./research-blood-test/retest-screens');
const FastBeforeBloodTestResearchScreen = lazyScreen(
  async () => (await retestScreens()).FastBeforeBloodTestResearchScreen,
);
const DoBloodTestResearchScreen = lazyScreen(async () => (await retestScreens()).DoBloodTestResearchScreen);
const RetestResearchBloodTestScanBarcodeScreen = lazyScreen(
  async () => (await retestScreens()).RetestResearchBloodTestScanBarcodeScreen,
);
const RetestResearchBloodTestCantScanBarcodeScreen = lazyScreen(
  async () => (await retestScreens()).RetestResearchBloodTestCantScanBarcodeScreen,
);
const RetestResearchBloodTestInstructionsScreen = lazyScreen(
  async () => (await retestScreens()).RetestResearchBloodTestInstructionsScreen,
);
const RetestResearchBloodTestPackageInstructionsScreen = lazyScreen(
  async () => (await retestScreens()).RetestResearchBloodTestPackageInstructionsScreen,
);
const RetestResearchBloodTestMeasurementTimePickerScreen = lazyScreen(
  async () => (await retestScreens()).RetestResearchBloodTestMeasurementTimePickerScreen,
);
const RetestResearchBloodTestPostSampleScreen = lazyScreen(
  async () => (await retestScreens()).RetestResearchBloodTestPostSampleScreen,
);

export const bloodTestScreensGroup: ScreensGroup = (stack) => (
  <stack.Group>
    <stack.Screen name="LibreLoginInfo" component={LibreLoginDetailsScreen} />
    <stack.Screen name="ApplyBloodSugarSensor" component={ApplyBloodSugarSensorScreen} />
    <stack.Screen name="CheckBloodSugarSensor" component={CheckBloodSugarSensorScreen} />
    <stack.Screen name="TestBloodSugarSensor" component={TestBloodSugarSensorScreen} />
    <stack.Screen name="RemoveBloodSugarSensor" component={RemoveBloodSugarSensorScreen} />
    <stack.Screen name="DoYourBloodTest" component={DoYourBloodTestScreen} />
    <stack.Screen name="BloodTestMeasurementTimePicker" component={BloodTestMeasurementTimePickerScreen} />
    <stack.Screen name="BloodTestPostSample" component={BloodTestPostSampleScreen} />
    <stack.Screen name="BloodSpotCardCamera" component={BloodSpotCardCameraScreen} />
    <stack.Screen name="BloodSpotBarcodeScanner" component={BloodSpotBarcodeScannerScreen} />
    <stack.Screen name="MailBloodSample" component={MailBloodSampleScreen} />
    <stack.Screen name="PrepareForBloodTestTasso" component={PrepareForBloodTestTassoScreen} />
    <stack.Screen name="BloodTestTassoInstructions" component={BloodTestTassoInstructionsScreen} />
    <stack.Screen name="BloodTestTassoQuantityPicker" component={BloodTestTassoQuantityPickerScreen} />
    <stack.Screen name="BloodResultsReachOut" component={BloodTestTassoReachOutScreen} />
    <stack.Screen name="BloodTestTassoConfirmation" component={BloodTestTassoConfirmationScreen} />
    <stack.Screen name="ResearchBloodTestBarcodeScanner" component={ResearchBloodTestBarcodeScannerScreen} />
    <stack.Screen
      name="ResearchBloodTestCantScanBarcode"
      component={ResearchBloodTestCantScanBarcodeScreen}
    />
    <stack.Screen name="ResearchBloodTestInstructions" component={ResearchBloodTestInstructionsScreen} />
    <stack.Screen
      name="ResearchBloodTestPackageInstructions"
      component={ResearchBloodTestPackageInstructionsScreen}
    />
    <stack.Screen name="FastBeforeBloodTestResearch" component={FastBeforeBloodTestResearchScreen} />
    <stack.Screen name="DoBloodTestResearch" component={DoBloodTestResearchScreen} />
    <stack.Screen
      name="RetestResearchBloodTestScanBarcode"
      component={RetestResearchBloodTestScanBarcodeScreen}
    />
    <stack.Screen
      name="RetestResearchBloodTestCantScanBarcode"
      component={RetestResearchBloodTestCantScanBarcodeScreen}
    />
    <stack.Screen
      name="RetestResearchBloodTestInstructions"
      component={RetestResearchBloodTestInstructionsScreen}
    />
    <stack.Screen
      name="RetestResearchBloodTestPackageInstructions"
      component={RetestResearchBloodTestPackageInstructionsScreen}
    />
    <stack.Screen
      name="RetestResearchBloodTestMeasurementTimePicker"
      component={RetestResearchBloodTestMeasurementTimePickerScreen}
    />
    <stack.Screen
      name="RetestResearchBloodTestPostSample"
      component={RetestResearchBloodTestPostSampleScreen}
    />
  </stack.Group>
);
