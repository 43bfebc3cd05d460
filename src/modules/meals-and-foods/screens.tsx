import type { ReadinessMealItem } from '~/services/scoring/types';
import { lazyScreen } from '~/shared/navigation/lazy-screen';
import type { ScreensGroup } from '~/shared/navigation/root-stack';

declare module '~/utils/navigation' {
  interface AppRoutes {
    /** Shows the meal's score as it was where the member came from. */
    MealsDetail: { meal: ReadinessMealItem };
    FreemiumFoodDetails: { foodId: string };
  }
}

const FreemiumFoodDetailsScreen = lazyScreen(
  async () => (await import('./FreemiumFoodDetailsScreen')).FreemiumFoodDetailsScreen,
);
const MealDetailsScreen = lazyScreen(async () => {
  FreemiumFoodDetailsScreen.preload();
  return (await import('./MealDetailsScreen')).MealDetailsScreen;
});

export const freemiumMealsAndFoodsScreensGroup: ScreensGroup = (stack) => (
  <stack.Group>
    <stack.Screen name="MealsDetail" component={MealDetailsScreen} />
    <stack.Screen name="FreemiumFoodDetails" component={FreemiumFoodDetailsScreen} />
  </stack.Group>
);
