import type { RewardBreakdown } from '~/domain/meal/meal-reward';

import {
  coreLoopSlice,
  selectMealRewardsEarned,
  selectMealScoreBonus,
  selectMindfulEatingBonus,
  selectMindfulRewardsBreakdownItems,
  setFoodSearchTerm,
  setReward,
} from './core-loop';

const { reducer } = coreLoopSlice;
const initialState = coreLoopSlice.getInitialState();

const item = (category: RewardBreakdown['category'], beans: number, isLocked?: boolean): RewardBreakdown => ({
  category,
  beans,
  isLocked,
  foodItems: [],
});

const rewarded = (...rewardBreakdown: RewardBreakdown[]) => ({
  coreLoop: reducer(
    initialState,
    setReward({ rewardBreakdown, streaks: { currentStreakLength: 1, streakStatus: [] } }),
  ),
});

it('adds up the rewards for a meal', () => {
  const state = rewarded(
    item('MEAL_LOGGED', 10),
    item('UNIQUE_PLANT_COUNT', 7, true),
    item('FIBRE', 7, true),
    item('MEAL_SCORE', 5, false),
    item('HEALTHY_PROTEIN', 3),
  );
  expect(selectMealRewardsEarned(state)).toBe(18);
  expect([selectMindfulEatingBonus(state), selectMealScoreBonus(state)]).toEqual([10, 5]);
  expect(selectMindfulRewardsBreakdownItems(state)?.map(({ category }) => category)).toEqual([
    'HEALTHY_PROTEIN',
    'UNIQUE_PLANT_COUNT',
    'FIBRE',
  ]);
  expect(selectMealRewardsEarned(rewarded(item('FIBRE', 7, true)))).toBe(0);
  expect(selectMealRewardsEarned({ coreLoop: initialState })).toBeUndefined();
});

it('keeps a search term of spaces, but stores an empty one as null', () => {
  expect([' ', ''].map((term) => reducer(initialState, setFoodSearchTerm(term)).foodSearchTerm)).toEqual([
    ' ',
    null,
  ]);
});
