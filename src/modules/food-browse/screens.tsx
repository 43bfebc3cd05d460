import type { BrowseCategory, FoodsBrowseType } from '~/services/monolith/food-browse';
import { lazyScreen } from '~/shared/navigation/lazy-screen';
import type { SearchScreensGroup } from '~/shared/navigation/root-stack';
import { CrossFadeAnimation } from '~/shared/navigation/transitions';

declare module '~/utils/navigation' {
  interface AppRoutes {
    FoodsHomeScreen: undefined;
  }
  interface SearchRoutes {
    FoodBrowse: { category: BrowseCategory; type: FoodsBrowseType };
    FoodDetails: { foodId: string; sourceOrigin?: string };
    BarcodeScanScreen: undefined;
  }
}

const BarcodeScanScreen = lazyScreen(
  async () => (await import('./scan/BarcodeScanScreen')).BarcodeScanScreen,
);
const FoodBrowseScreen = lazyScreen(
  async () => (await import('./categories/FoodBrowseScreen')).FoodBrowseScreen,
);
const FoodDetailsScreen = lazyScreen(
  async () => (await import('./details/FoodDetailsScreen')).FoodDetailsScreen,
);

/** A tab of the Classic edition. */
export const FoodsHomeScreen = lazyScreen(
  async () => (await import('./foods-tab/FoodsHomeScreen')).FoodsHomeScreen,
);

/** Screens of the search stack. */
export const foodBrowseScreensGroup: SearchScreensGroup = (stack) => (
  <stack.Group>
    <stack.Screen name="FoodBrowse" component={FoodBrowseScreen} options={{ gestureEnabled: false }} />
    <stack.Screen name="FoodDetails" component={FoodDetailsScreen} />
    <stack.Screen name="BarcodeScanScreen" component={BarcodeScanScreen} options={CrossFadeAnimation} />
  </stack.Group>
);
