import { lazyScreen } from '~/shared/navigation/lazy-screen';
import type { ScreensGroup } from '~/shared/navigation/root-stack';

import type { AdviceDetailParams } from './advice/AdviceDetailScreen';
import type { FoodSourcesParams } from './advice/ImproveFoodSourcesDetailScreen';

declare module '~/utils/navigation' {
  interface AppRoutes {
    ImproveScreen: undefined;
    CheckinsV2: { origin?: string; usePreviousWeek?: boolean; allowRepeatCheckin?: boolean } | undefined;
    /** The parameters are missing if a link opened the screen. */
    CheckinsV2NextSteps: { checkinsCompletedCount: number } | undefined;
    AdviceDetail: AdviceDetailParams | undefined;
    ImproveFoodSourcesDetail: FoodSourcesParams | undefined;
  }
}

/** A tab of the Classic edition. */
export const ImproveScreen = lazyScreen(async () => (await import('./ImproveScreen')).ImproveScreen);

export const AdviceDetailScreen = lazyScreen(
  async () => (await import('./advice/AdviceDetailScreen')).AdviceDetailScreen,
);
const ImproveFoodSourcesDetailScreen = lazyScreen(
  async () => (await import('./advice/ImproveFoodSourcesDetailScreen')).ImproveFoodSourcesDetailScreen,
);

export const CheckinsV2Screen = lazyScreen(
  async () => (await import('./checkin/CheckinsV2Screen')).CheckinsV2Screen,
);
export const CheckinsV2NextStepsScreen = lazyScreen(
  async () => (await import('./checkin/CheckinsV2NextStepsScreen')).CheckinsV2NextStepsScreen,
);

export const improveScreensGroup: ScreensGroup = (stack) => (
  <stack.Group>
    <stack.Screen name="AdviceDetail" component={AdviceDetailScreen} />
    <stack.Screen name="ImproveFoodSourcesDetail" component={ImproveFoodSourcesDetailScreen} />
    <stack.Screen name="CheckinsV2" component={CheckinsV2Screen} />
    <stack.Screen name="CheckinsV2NextSteps" component={CheckinsV2NextStepsScreen} />
  </stack.Group>
);
