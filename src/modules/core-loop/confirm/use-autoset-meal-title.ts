import { useEffect, useState } from 'react';

import { useMealInConfirmation } from '~/shared/in-edit/in-edit';
import { selectMealLoggingMealName, updateMealName } from '~/store/slices/core-loop-meal-logging';
import type { Ingredient } from '~/store/slices/food-in-edit-quantity';
import { useAppSelector } from '~/store/store';

/** Names a meal that began empty after its only ingredient, once, unless it has been given another name by then. */
export function useAutosetMealTitle({ ingredients }: { ingredients: Ingredient[] }) {
  const { dispatch } = useMealInConfirmation();
  const mealName = useAppSelector(selectMealLoggingMealName);
  const [lastName, setLastName] = useState(mealName);
  const [mayBeNamed, setMayBeNamed] = useState(ingredients.length === 0);
  if (mealName !== lastName) {
    setLastName(mealName);
    if (lastName !== undefined && mealName !== undefined) setMayBeNamed(false);
  }

  const onlyName = ingredients.length === 1 ? ingredients[0]?.name : undefined;
  // It had that name already, or is more than its last remaining ingredient.
  if (mayBeNamed && (ingredients.length > 1 || (onlyName && onlyName === mealName))) setMayBeNamed(false);
  useEffect(() => {
    if (mayBeNamed && onlyName) dispatch(updateMealName(onlyName));
  }, [dispatch, mayBeNamed, onlyName]);
}
