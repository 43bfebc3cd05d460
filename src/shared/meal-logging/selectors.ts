import type { RootState } from '~/store/root-reducer';

export const selectMealLoggingScore = (state: RootState) => state.mealLogging.score;
/** Returns the dishes of the meal in edit in Classic. In the free edition, see `selectMealLoggingMeal`. */
export const selectMealLoggingDishes = (state: RootState) => state.mealLogging.meal?.dishes;
