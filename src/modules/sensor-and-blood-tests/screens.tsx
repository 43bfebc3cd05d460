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

export const bloodTestScreensGroup: ScreensGroup = (stack) => (
  <stack.Group>
    {placeholderScreens(stack, [
      'LibreLoginInfo',
      'ApplyBloodSugarSensor',
      'TestBloodSugarSensor',
      'CheckBloodSugarSensor',
      'RemoveBloodSugarSensor',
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
