import { useMealScoring } from '~/shared/food/use-meal-scoring';
import { usePhotoSource } from '~/shared/photo-sources/use-photo-source';
import { selectConfirmMealTracking } from '~/store/slices/confirm-meal-tracking';
import { selectImageSource } from '~/store/slices/core-loop';
import { selectMealLoggingMeal } from '~/store/slices/core-loop-meal-logging';
import { useAppSelector } from '~/store/store';
import '~/translations/en/photo-capture';
import { t } from '~/translations/i18n';

import { calculateIngredientEdits, roundMealScore } from './meal-changes';

/** Everything that the screen, its footer and its actions know of the meal being confirmed. */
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
    /** Not while a change is still being scored. */
    isMealScoreCurrent,
    isMealScoring,
    mealScoreValue: mealScore?.score,
    mealCalories: mealScore?.nutritionMacros.calories ?? 0,
    roundedMealScore: roundMealScore(mealScore?.score),
    /** Those that matched no food come first. */
    ingredients,
    unmatchedIngredients,
    /** Only those that matched a food. */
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
