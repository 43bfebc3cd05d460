import { lazyScreen } from '~/shared/navigation/lazy-screen';
import { placeholderScreens } from '~/shared/navigation/placeholder-screens';
import type { ScreensGroup } from '~/shared/navigation/root-stack';
import type { TaskRouteParams } from '~/shared/navigation/task-route-params';

/** A card that is recorded already, to be looked at or changed. */
type BloodSpotCard = { existingBloodSpotCard?: object } | undefined;

declare module '~/utils/navigation' {
  interface AppRoutes {
    LibreLoginInfo: undefined;
    ApplyBloodSugarSensor: TaskRouteParams;
    TestBloodSugarSensor: TaskRouteParams;
    CheckBloodSugarSensor: TaskRouteParams;
    RemoveBloodSugarSensor: TaskRouteParams;
    DoYourBloodTest: BloodSpotCard & TaskRouteParams;
    BloodTestTassoQuantityPicker: undefined;
    BloodResultsReachOut: undefined;
    BloodTestTassoConfirmation: undefined;
    BloodSpotCardCamera: {
      existingBloodSpotCard?: object;
      purpose: 'blood-spot-card-image' | 'blood-spot-barcode-image';
    };
    BloodSpotBarcodeScanner: BloodSpotCard;
    BloodTestMeasurementTimePicker: BloodSpotCard;
    BloodTestPostSample: undefined;
    MailBloodSample: TaskRouteParams;
    PrepareForBloodTestTasso: TaskRouteParams;
    ResearchBloodTestInstructions: undefined;
    ResearchBloodTestPackageInstructions: undefined;
    ResearchBloodTestBarcodeScanner: BloodSpotCard;
    ResearchBloodTestCantScanBarcode: BloodSpotCard;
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

export const bloodTestScreensGroup: ScreensGroup = (stack) => (
  <stack.Group>
    <stack.Screen name="LibreLoginInfo" component={LibreLoginDetailsScreen} />
    <stack.Screen name="ApplyBloodSugarSensor" component={ApplyBloodSugarSensorScreen} />
    <stack.Screen name="CheckBloodSugarSensor" component={CheckBloodSugarSensorScreen} />
    <stack.Screen name="TestBloodSugarSensor" component={TestBloodSugarSensorScreen} />
    <stack.Screen name="RemoveBloodSugarSensor" component={RemoveBloodSugarSensorScreen} />
    {placeholderScreens(stack, [
      'DoYourBloodTest',
      'BloodTestTassoQuantityPicker',
      'BloodResultsReachOut',
      'BloodTestTassoConfirmation',
      'BloodSpotCardCamera',
      'BloodSpotBarcodeScanner',
      'BloodTestMeasurementTimePicker',
      'BloodTestPostSample',
      'MailBloodSample',
      'PrepareForBloodTestTasso',
      'ResearchBloodTestInstructions',
      'ResearchBloodTestPackageInstructions',
      'ResearchBloodTestBarcodeScanner',
      'ResearchBloodTestCantScanBarcode',
      'FastBeforeBloodTestResearch',
      'DoBloodTestResearch',
      'RetestResearchBloodTestScanBarcode',
      'RetestResearchBloodTestCantScanBarcode',
      'RetestResearchBloodTestInstructions',
      'RetestResearchBloodTestPackageInstructions',
      'RetestResearchBloodTestMeasurementTimePicker',
      'RetestResearchBloodTestPostSample',
    ])}
  </stack.Group>
);
