import type { RootState } from '~/store/root-reducer';

export const selectMealLoggingScore = (state: RootState) => state.mealLogging.score;
export const selectMealLoggingDishes = (state: RootState) => state.mealLogging.meal?.dishes;
