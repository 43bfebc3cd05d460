import { memo } from 'react';

import type { MealWithScore, ServerMeal } from '~/services/journal/types';
import { SearchFoodListItem } from '~/shared/favourites/SearchFoodListItem';
import { getMealName } from '~/shared/meal-logging/meal-titles';
import { useExistingMealScores } from '~/shared/meal-logging/use-existing-meal-scores';
import { useMealPhotoSource } from '~/shared/meal-logging/use-meal-photo-source';
import { newDateWithArgs } from '~/utils/dates';

import { getRecentMealRelativeTiming } from './relative-timing';

interface Props {
  meal: MealWithScore;
  onPress: (meal: ServerMeal) => void;
}

export const RecentMealsListItem = memo(function RecentMealsListItem({ meal, onPress }: Props) {
  const storedScore = useExistingMealScores(meal);
  return (
    <SearchFoodListItem
      name={getMealName(meal)}
      photoSource={useMealPhotoSource(meal)}
      score={meal.score ?? storedScore?.score}
      subName={getRecentMealRelativeTiming(newDateWithArgs(meal.start_at))}
      onPress={() => onPress(meal)}
    />
  );
});
