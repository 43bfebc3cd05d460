import { placeholderScreens } from '~/shared/navigation/placeholder-screens';
import { PlaceholderScreen } from '~/shared/navigation/PlaceholderScreen';
import type { ScreensGroup } from '~/shared/navigation/root-stack';
import { CrossFadeAnimation } from '~/shared/navigation/transitions';

declare module '~/utils/navigation' {
  interface AppRoutes {
    FoodsHomeScreen: undefined;
    FoodBrowse: { category: object; type: string };
    FoodDetails: { foodId: string; sourceOrigin?: string };
    BarcodeScanScreen: undefined;
  }
}

/** A tab of the Classic edition. */
export const FoodsHomeScreen = PlaceholderScreen;

/** Within the search stack. */
export const foodBrowseScreensGroup: ScreensGroup = (stack) => (
  <stack.Group>
    {placeholderScreens(stack, ['FoodBrowse', 'FoodDetails'])}
    {placeholderScreens(stack, ['BarcodeScanScreen'], CrossFadeAnimation)}
  </stack.Group>
);
