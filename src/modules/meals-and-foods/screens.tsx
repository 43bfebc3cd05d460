import { PlaceholderScreen } from '~/shared/navigation/PlaceholderScreen';
import type { ScreensGroup } from '~/shared/navigation/root-stack';

declare module '~/utils/navigation' {
  interface AppRoutes {
    MealsDetail: undefined;
    FreemiumFoodDetails: { foodId: string };
  }
}

export const freemiumMealsAndFoodsScreensGroup: ScreensGroup = (stack) => (
  <stack.Group>
    <stack.Screen name="MealsDetail" component={PlaceholderScreen} />
    <stack.Screen name="FreemiumFoodDetails" component={PlaceholderScreen} />
  </stack.Group>
);
