import { Dish } from '~/domain/meal/dish';
import { onResetConfirmable, type Confirmable } from '~/store/slices/confirmable-quantity-modal';
import { onDishConfirmed } from '~/store/slices/meal-logging';
import type { AppThunk } from '~/store/store';

import { getMissingMealScores } from '~/shared/meal-logging/score-meal';

/** Puts a whole dish into the meal, one portion of it eaten. */
export const insertDish =
  ({ dish }: Confirmable): AppThunk =>
  (dispatch) => {
    if (!dish) return;
    dispatch(onDishConfirmed(new Dish({ ...dish, serves_eaten: 1 }).serialize()));
    dispatch(onResetConfirmable());
    void dispatch(getMissingMealScores());
  };
