import { useMealScoring } from '~/shared/food/use-meal-scoring';
import { usePhotoSource } from '~/shared/photo-sources/use-photo-source';
import { selectConfirmMealTracking } from '~/store/slices/confirm-meal-tracking';
import { selectImageSource } from '~/store/slices/core-loop';
import { selectMealLoggingMeal } from '~/store/slices/core-loop-meal-logging';
import { useAppSelector } from '~/store/store';
import '~/translations/en/photo-capture';
import { t } from '~/translations/i18n';

import { calculateIngredientEdits, roundMealScore } from './meal-changes';

/** Returns the state of the meal being confirmed, for the screen, its footer and its actions. */
export function useMealState() {
  const meal = useAppSelector(selectMealLoggingMeal);
  const confirmMealTracking = useAppSelector(selectConfirmMealTracking);
  const imageSource = useAppSelector(selectImageSource);

  const dish = meal?.dishes?.[0];
  const servings = dish?.servings;
  const photo = usePhotoSource(dish);
  const { mealScore, isMealScoreCurrent, isMealScoring, ingredients, unmatchedIngredients } = useMealScoring(
    servings,
    dish?.unmatched_servings,
  );

  const mealExistsWithServings = Boolean(servings?.length);
  const servingsAtFirst = confirmMealTracking.initialMealServings ?? servings ?? [];
  return {
    meal,
    mealName: meal?.name,
    mealScore,
    /** Whether the score includes the latest change to the meal. */
    isMealScoreCurrent,
    isMealScoring,
    mealScoreValue: mealScore?.score,
    mealCalories: mealScore?.nutritionMacros.calories ?? 0,
    roundedMealScore: roundMealScore(mealScore?.score),
    /** Ingredients that matched no food come first. */
    ingredients,
    unmatchedIngredients,
    /** Counts only the ingredients that matched a food. */
    numberOfIngredients: servings?.length,
    isMealNotIdentified:
      meal?.name === t('capture-screen.meal-not-identified') && !mealExistsWithServings && !mealScore?.score,
    hasQuickSwaps: servingsAtFirst.some(({ quickSwaps }) => quickSwaps),
    isTitleEdited: meal?.name !== confirmMealTracking.initialMealName,
    mealExistsWithServings,
    confirmMealTracking,
    photo,
    imageSource,
    numberOfIngredientEdits: calculateIngredientEdits(confirmMealTracking.initialMealServings, servings),
  };
}

export type MealState = ReturnType<typeof useMealState>;
