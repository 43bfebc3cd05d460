import {
  selectMealScoreBonus,
  selectMindfulEatingBonus,
  selectMindfulRewardsBreakdownItems,
} from '~/store/slices/core-loop';
import { useAppSelector } from '~/store/store';

/**
 * Returns the reward in the store, or an empty object if `isOfThisMeal` is false. The store keeps the last
 * reward, which may be that of an earlier meal.
 */
export function useMealReward(isOfThisMeal: boolean) {
  const mindfulEatingBonus = useAppSelector(selectMindfulEatingBonus);
  const mealScoreBonus = useAppSelector(selectMealScoreBonus);
  const breakdown = useAppSelector(selectMindfulRewardsBreakdownItems);
  return isOfThisMeal ? { mindfulEatingBonus, mealScoreBonus, breakdown } : {};
}

export type ShownReward = ReturnType<typeof useMealReward>;
