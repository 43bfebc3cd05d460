import type { ReadinessMealItem } from '~/services/scoring/types';
import { lazyScreen } from '~/shared/navigation/lazy-screen';
import type { ScreensGroup } from '~/shared/navigation/root-stack';

declare module '~/utils/navigation' {
  interface AppRoutes {
    /** The screen shows the score in `meal`, so that it is the same as in the list before. */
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
