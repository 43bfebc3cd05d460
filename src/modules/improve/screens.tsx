import { lazyScreen } from '~/shared/navigation/lazy-screen';
import { placeholderScreens } from '~/shared/navigation/placeholder-screens';
import type { ScreensGroup } from '~/shared/navigation/root-stack';

declare module '~/utils/navigation' {
  interface AppRoutes {
    ImproveScreen: undefined;
    CheckinsV2: { origin?: string; usePreviousWeek?: boolean; allowRepeatCheckin?: boolean } | undefined;
    CheckinsV2NextSteps: { checkinsCompletedCount: number };
    AdviceDetail: object | undefined;
    ImproveFoodSourcesDetail: object | undefined;
  }
}

/** A tab of the Classic edition. */
export const ImproveScreen = lazyScreen(async () => (await import('./ImproveScreen')).ImproveScreen);

export const improveScreensGroup: ScreensGroup = (stack) => (
  <stack.Group>
    {placeholderScreens(stack, [
      'CheckinsV2',
      'CheckinsV2NextSteps',
      'AdviceDetail',
      'ImproveFoodSourcesDetail',
    ])}
  </stack.Group>
);
