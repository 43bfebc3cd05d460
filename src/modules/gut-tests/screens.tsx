import type { TestConfiguration } from '~/domain/test-programme/retests';
import type { ScanErrorType, TubeKind } from '~/domain/test-programme/tube-barcodes';
import { lazyScreen } from '~/shared/navigation/lazy-screen';
import type { ScreensGroup } from '~/shared/navigation/root-stack';
import type { TaskRouteParams } from '~/shared/navigation/task-route-params';
import { ModalFromBottomAnimation } from '~/shared/navigation/transitions';

interface TubeScan {
  testingCycle: number;
  testConfigurations: TestConfiguration[];
  initialMode: number;
}

declare module '~/utils/navigation' {
  interface AppRoutes {
    DoGutHealthTest: { initialMode?: number } | undefined;
    GutHealthTestScan: TubeScan;
    GutHealthTestCantScanBarcode: TubeScan;
    GutHealthTestScanInstructions: TaskRouteParams;
    WrongBarcodeScan: { scanType: TubeKind; errorType: ScanErrorType };
    BloodTestTassoScan: TubeScan;
    BloodTestTassoCantScanBarcode: TubeScan;
    ReturnStoolSample: TaskRouteParams;
    ReflectOnBiology: undefined;
    TimeGutTransitTime: TaskRouteParams;
    LogGutTransitTime: TaskRouteParams;
    LogGutTransitTimeKeepLooking: undefined;
    MicrobiomeRetestSetup: TaskRouteParams;
    RetestScanBox: undefined;
    RetestCantScanBarcode: undefined;
    MicrobiomeRetestSelectDate: { testConfigId?: string; startDate: string | null };
    RetestLogYourMeals: TaskRouteParams;
    RetestDescribeCurrentDiet: TaskRouteParams;
    RetestHealthAssessment: TaskRouteParams;
  }
}

const DoGutHealthTestScreen = lazyScreen(
  async () => (await import('./gut-test/DoGutHealthTestScreen')).DoGutHealthTestScreen,
);
const GutHealthTestScanInstructionsScreen = lazyScreen(
  async () =>
    (await import('./gut-test/GutHealthTestScanInstructionsScreen')).GutHealthTestScanInstructionsScreen,
);
const ReturnStoolSampleScreen = lazyScreen(
  async () => (await import('./gut-test/ReturnStoolSampleScreen')).ReturnStoolSampleScreen,
);
const GutHealthTestScanScreen = lazyScreen(
  async () => (await import('./tube-scan/TubeScanScreen')).GutHealthTestScanScreen,
);
const BloodTestTassoScanScreen = lazyScreen(
  async () => (await import('./tube-scan/TubeScanScreen')).BloodTestTassoScanScreen,
);
const GutHealthTestCantScanBarcodeScreen = lazyScreen(
  async () => (await import('./tube-scan/TypeTubeBarcodeScreen')).GutHealthTestCantScanBarcodeScreen,
);
const BloodTestTassoCantScanBarcodeScreen = lazyScreen(
  async () => (await import('./tube-scan/TypeTubeBarcodeScreen')).BloodTestTassoCantScanBarcodeScreen,
);
const WrongBarcodeScanScreen = lazyScreen(
  async () => (await import('./tube-scan/WrongBarcodeScanScreen')).WrongBarcodeScanScreen,
);
const ReflectOnBiologyScreen = lazyScreen(
  async () => (await import('./reflection/ReflectOnBiologyScreen')).ReflectOnBiologyScreen,
);
const TimeGutTransitTimeScreen = lazyScreen(
  async () => (await import('./transit-time/TimeGutTransitTimeScreen')).TimeGutTransitTimeScreen,
);
const LogGutTransitTimeScreen = lazyScreen(
  async () => (await import('./transit-time/LogGutTransitTimeScreen')).LogGutTransitTimeScreen,
);
const LogGutTransitTimeKeepLookingScreen = lazyScreen(
  async () =>
    (await import('./transit-time/LogGutTransitTimeKeepLookingScreen')).LogGutTransitTimeKeepLookingScreen,
);
const MicrobiomeRetestSetupScreen = lazyScreen(
  async () => (await import('./retest/MicrobiomeRetestSetupScreen')).MicrobiomeRetestSetupScreen,
);
const MicrobiomeRetestSelectDateScreen = lazyScreen(
  async () => (await import('./retest/MicrobiomeRetestSelectDateScreen')).MicrobiomeRetestSelectDateScreen,
);
const RetestScanBoxScreen = lazyScreen(
  async () => (await import('./retest/RetestScanBoxScreen')).RetestScanBoxScreen,
);
const RetestCantScanBarcodeScreen = lazyScreen(
  async () => (await import('./retest/RetestCantScanBarcodeScreen')).RetestCantScanBarcodeScreen,
);
const RetestLogYourMealsScreen = lazyScreen(
  async () => (await import('./retest/RetestLogYourMealsScreen')).RetestLogYourMealsScreen,
);
const RetestDescribeCurrentDietScreen = lazyScreen(
  async () => (await import('./retest/RetestSurveyScreens')).RetestDescribeCurrentDietScreen,
);
const RetestHealthAssessmentScreen = lazyScreen(
  async () => (await import('./retest/RetestSurveyScreens')).RetestHealthAssessmentScreen,
);

export const gutTestScreensGroup: ScreensGroup = (stack) => (
  <stack.Group>
    <stack.Screen name="DoGutHealthTest" component={DoGutHealthTestScreen} />
    <stack.Screen name="GutHealthTestScan" component={GutHealthTestScanScreen} />
    <stack.Screen name="GutHealthTestCantScanBarcode" component={GutHealthTestCantScanBarcodeScreen} />
    <stack.Screen name="GutHealthTestScanInstructions" component={GutHealthTestScanInstructionsScreen} />
    <stack.Screen name="WrongBarcodeScan" component={WrongBarcodeScanScreen} />
    <stack.Screen name="BloodTestTassoScan" component={BloodTestTassoScanScreen} />
    <stack.Screen name="BloodTestTassoCantScanBarcode" component={BloodTestTassoCantScanBarcodeScreen} />
    <stack.Screen name="ReturnStoolSample" component={ReturnStoolSampleScreen} />
    <stack.Screen
      name="ReflectOnBiology"
      component={ReflectOnBiologyScreen}
      options={{ ...ModalFromBottomAnimation, gestureEnabled: false }}
    />
    <stack.Screen name="TimeGutTransitTime" component={TimeGutTransitTimeScreen} />
    <stack.Screen name="LogGutTransitTime" component={LogGutTransitTimeScreen} />
    <stack.Screen name="LogGutTransitTimeKeepLooking" component={LogGutTransitTimeKeepLookingScreen} />
  </stack.Group>
);

export const retestScreensGroup: ScreensGroup = (stack) => (
  <stack.Group>
    <stack.Screen name="MicrobiomeRetestSetup" component={MicrobiomeRetestSetupScreen} />
    <stack.Screen name="RetestScanBox" component={RetestScanBoxScreen} />
    <stack.Screen name="RetestCantScanBarcode" component={RetestCantScanBarcodeScreen} />
    <stack.Screen name="MicrobiomeRetestSelectDate" component={MicrobiomeRetestSelectDateScreen} />
    <stack.Screen name="RetestLogYourMeals" component={RetestLogYourMealsScreen} />
    <stack.Screen name="RetestDescribeCurrentDiet" component={RetestDescribeCurrentDietScreen} />
    <stack.Screen name="RetestHealthAssessment" component={RetestHealthAssessmentScreen} />
  </stack.Group>
);
