import type { TestConfiguration } from '~/domain/test-programme/retests';
import { lazyScreen } from '~/shared/navigation/lazy-screen';
import { placeholderScreens } from '~/shared/navigation/placeholder-screens';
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
    WrongBarcodeScan: { scanType: 'gut_health_tube' | 'tasso_blood_tube'; errorType: string };
    BloodTestTassoScan: TubeScan;
    BloodTestTassoCantScanBarcode: TubeScan;
    BloodTestTassoInstructions: { initialMode?: number } | undefined;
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

const ReflectOnBiologyScreen = lazyScreen(
  async () => (await import('./reflection/ReflectOnBiologyScreen')).ReflectOnBiologyScreen,
);

export const gutTestScreensGroup: ScreensGroup = (stack) => (
  <stack.Group>
    {placeholderScreens(stack, [
      'DoGutHealthTest',
      'GutHealthTestScan',
      'GutHealthTestCantScanBarcode',
      'GutHealthTestScanInstructions',
      'WrongBarcodeScan',
      'BloodTestTassoScan',
      'BloodTestTassoCantScanBarcode',
      'BloodTestTassoInstructions',
      'ReturnStoolSample',
    ])}
    <stack.Screen
      name="ReflectOnBiology"
      component={ReflectOnBiologyScreen}
      options={{ ...ModalFromBottomAnimation, gestureEnabled: false }}
    />
    {placeholderScreens(stack, ['TimeGutTransitTime', 'LogGutTransitTime', 'LogGutTransitTimeKeepLooking'])}
  </stack.Group>
);

export const retestScreensGroup: ScreensGroup = (stack) => (
  <stack.Group>
    {placeholderScreens(stack, [
      'MicrobiomeRetestSetup',
      'RetestScanBox',
      'RetestCantScanBarcode',
      'MicrobiomeRetestSelectDate',
      'RetestLogYourMeals',
      'RetestDescribeCurrentDiet',
      'RetestHealthAssessment',
    ])}
  </stack.Group>
);
