import { Dish } from '~/domain/meal/dish';
import { onResetConfirmable, type Confirmable } from '~/store/slices/confirmable-quantity-modal';
import { onDishConfirmed } from '~/store/slices/meal-logging';
import type { AppThunk } from '~/store/store';

import { getMissingMealScores } from '~/shared/meal-logging/score-meal';

/** Adds a whole dish to the meal, with one portion eaten. */
export const insertDish =
  ({ dish }: Confirmable): AppThunk =>
  (dispatch) => {
    if (!dish) return;
    dispatch(onDishConfirmed(new Dish({ ...dish, serves_eaten: 1 }).serialize()));
    dispatch(onResetConfirmable());
    void dispatch(getMissingMealScores());
  };
