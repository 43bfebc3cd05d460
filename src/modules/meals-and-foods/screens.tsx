import { placeholderScreens } from '~/shared/navigation/placeholder-screens';
import type { ScreensGroup } from '~/shared/navigation/root-stack';

declare module '~/utils/navigation' {
  interface AppRoutes {
    MealsDetail: undefined;
    FreemiumFoodDetails: { foodId: string };
  }
}

export const freemiumMealsAndFoodsScreensGroup: ScreensGroup = (stack) => (
  <stack.Group>{placeholderScreens(stack, ['MealsDetail', 'FreemiumFoodDetails'])}</stack.Group>
);
