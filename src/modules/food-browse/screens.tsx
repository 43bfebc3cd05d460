import { lazyScreen } from '~/shared/navigation/lazy-screen';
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

const BarcodeScanScreen = lazyScreen(
  async () => (await import('./scan/BarcodeScanScreen')).BarcodeScanScreen,
);
const FoodDetailsScreen = lazyScreen(
  async () => (await import('./details/FoodDetailsScreen')).FoodDetailsScreen,
);

/** A tab of the Classic edition. */
export const FoodsHomeScreen = PlaceholderScreen;

/** Within the search stack. */
export const foodBrowseScreensGroup: ScreensGroup = (stack) => (
  <stack.Group>
    {placeholderScreens(stack, ['FoodBrowse'])}
    <stack.Screen name="FoodDetails" component={FoodDetailsScreen} />
    <stack.Screen name="BarcodeScanScreen" component={BarcodeScanScreen} options={CrossFadeAnimation} />
  </stack.Group>
);
