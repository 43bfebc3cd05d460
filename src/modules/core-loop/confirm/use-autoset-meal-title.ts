import { useEffect, useState } from 'react';

import { useMealInConfirmation } from '~/shared/in-edit/in-edit';
import { selectMealLoggingMealName, updateMealName } from '~/store/slices/core-loop-meal-logging';
import type { Ingredient } from '~/store/slices/food-in-edit-quantity';
import { useAppSelector } from '~/store/store';

/**
 * Names a meal after its only ingredient, if it started without any. Does this once, and not if the meal's
 * name has changed before.
 */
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
  // Don't name a meal that already has this name, or that has had several ingredients.
  if (mayBeNamed && (ingredients.length > 1 || (onlyName && onlyName === mealName))) setMayBeNamed(false);
  useEffect(() => {
    if (mayBeNamed && onlyName) dispatch(updateMealName(onlyName));
  }, [dispatch, mayBeNamed, onlyName]);
}
