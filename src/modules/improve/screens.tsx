import { lazyScreen } from '~/shared/navigation/lazy-screen';
import { placeholderScreens } from '~/shared/navigation/placeholder-screens';
import type { ScreensGroup } from '~/shared/navigation/root-stack';

import type { AdviceDetailParams } from './advice/AdviceDetailScreen';
import type { FoodSourcesParams } from './advice/ImproveFoodSourcesDetailScreen';

declare module '~/utils/navigation' {
  interface AppRoutes {
    ImproveScreen: undefined;
    CheckinsV2: { origin?: string; usePreviousWeek?: boolean; allowRepeatCheckin?: boolean } | undefined;
    CheckinsV2NextSteps: { checkinsCompletedCount: number };
    /** A link brings no record. */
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

export const improveScreensGroup: ScreensGroup = (stack) => (
  <stack.Group>
    <stack.Screen name="AdviceDetail" component={AdviceDetailScreen} />
    <stack.Screen name="ImproveFoodSourcesDetail" component={ImproveFoodSourcesDetailScreen} />
    {placeholderScreens(stack, ['CheckinsV2', 'CheckinsV2NextSteps'])}
  </stack.Group>
);
