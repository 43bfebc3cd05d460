import { createSelector, createSlice, type PayloadAction } from '@reduxjs/toolkit';

import { MealRewardCategory, type LevelPurchase, type MealReward } from '~/domain/meal/meal-reward';

/** Where the meal being confirmed comes from. */
export type ImageSource = 'camera' | 'photo_roll' | 'pre_defined_meal' | 'barcode';

interface RewardOfMeal extends MealReward {
  mealId?: string;
}

export interface CoreLoopState {
  foodSearchTerm: string | null;
  imageSource?: ImageSource;
  /** True while a photo is being recognised. */
  isMealLoading: boolean;
  /** Both dates are in ISO 8601 format. */
  lastSeenReadinessScoreForToday?: string;
  lastSyncedWearableDataDate?: string;
  /** In milliseconds, from `Date.now()`. */
  photoCaptureTime: number | null;
  hasSeenStreakRepairModal: boolean;
  currentLevel: number;
  levelPurchased?: LevelPurchase;
  totalBeans: number;
  /** Reward for the meal that was celebrated last. */
  reward?: RewardOfMeal;
}

const initialState: CoreLoopState = {
  foodSearchTerm: null,
  imageSource: undefined,
  isMealLoading: false,
  lastSeenReadinessScoreForToday: undefined,
  photoCaptureTime: null,
  lastSyncedWearableDataDate: undefined,
  hasSeenStreakRepairModal: false,
  currentLevel: 1,
  levelPurchased: undefined,
  totalBeans: 0,
};

export const coreLoopSlice = createSlice({
  name: 'coreLoop',
  initialState,
  reducers: {
    resetCoreLoopState: () => initialState,
    setReward(state, { payload }: PayloadAction<RewardOfMeal>) {
      state.reward = payload;
    },
    setCurrentLevel(state, { payload }: PayloadAction<number>) {
      state.currentLevel = payload;
    },
    setTotalBeans(state, { payload }: PayloadAction<number>) {
      state.totalBeans = payload;
    },
    setLevelPurchased(state, { payload }: PayloadAction<LevelPurchase>) {
      state.levelPurchased = payload;
    },
    setFoodSearchTerm(state, { payload }: PayloadAction<string>) {
      state.foodSearchTerm = payload || null;
    },
    clearFoodSearchTerm(state) {
      state.foodSearchTerm = null;
    },
    setPhotoCaptureTime(state, { payload }: PayloadAction<number>) {
      state.photoCaptureTime = payload;
    },
    setImageSource(state, { payload }: PayloadAction<ImageSource>) {
      state.imageSource = payload;
    },
    setIsMealLoading(state, { payload }: PayloadAction<boolean>) {
      state.isMealLoading = payload;
    },
    setLastSeenReadinessScoreForToday(state, { payload }: PayloadAction<string>) {
      state.lastSeenReadinessScoreForToday = payload;
    },
    setLastSyncedWearableDataDate(state, { payload }: PayloadAction<string>) {
      state.lastSyncedWearableDataDate = payload;
    },
    setHasSeenStreakRepairModal(state, { payload }: PayloadAction<boolean>) {
      state.hasSeenStreakRepairModal = payload;
    },
  },
});

export const {
  setReward,
  setCurrentLevel,
  setLevelPurchased,
  setFoodSearchTerm,
  clearFoodSearchTerm,
  setPhotoCaptureTime,
  setImageSource,
  setIsMealLoading,
  setLastSeenReadinessScoreForToday,
  setLastSyncedWearableDataDate,
  setHasSeenStreakRepairModal,
} = coreLoopSlice.actions;

interface Holder {
  coreLoop: CoreLoopState;
}

export const selectFoodSearchTerm = (state: Holder) => state.coreLoop.foodSearchTerm;
export const selectPhotoCaptureTime = (state: Holder) => state.coreLoop.photoCaptureTime;
export const selectImageSource = (state: Holder) => state.coreLoop.imageSource;
export const selectIsMealLoading = (state: Holder) => state.coreLoop.isMealLoading;
export const selectLastSeenReadinessScoreForToday = (state: Holder) =>
  state.coreLoop.lastSeenReadinessScoreForToday;
export const selectLastSyncedWearableDataDate = (state: Holder) => state.coreLoop.lastSyncedWearableDataDate;
export const selectLevelPurchased = (state: Holder) => state.coreLoop.levelPurchased;

export const selectRewardedMealId = (state: Holder) => state.coreLoop.reward?.mealId;
export const selectRewardCollectionRating = (state: Holder) => state.coreLoop.reward?.rewardCollectionRating;
export const selectRewardPremiumCurrency = (state: Holder) => state.coreLoop.reward?.premiumCurrency;
export const selectIsStreakTrigger = (state: Holder) => state.coreLoop.reward?.isStreakTrigger;
export const selectMindfulEatingStreak = (state: Holder) =>
  state.coreLoop.reward?.streaks.currentStreakLength;
export const selectMindfulEatingStreakStatus = (state: Holder) => state.coreLoop.reward?.streaks.streakStatus;

const selectRewardBreakdown = (state: Holder) => state.coreLoop.reward?.rewardBreakdown;

export const selectMealRewardsEarned = createSelector([selectRewardBreakdown], (breakdown) =>
  breakdown?.reduce((sum, { beans, isLocked }) => (isLocked ? sum : sum + beans), 0),
);

const selectBeansFor = (wanted: MealRewardCategory) =>
  createSelector(
    [selectRewardBreakdown],
    (breakdown) => breakdown?.find(({ category }) => category === wanted)?.beans,
  );

export const selectMindfulEatingBonus = selectBeansFor(MealRewardCategory.MEAL_LOGGED);
export const selectMealScoreBonus = selectBeansFor(MealRewardCategory.MEAL_SCORE);

const NUTRITION_CATEGORIES: readonly MealRewardCategory[] = [
  MealRewardCategory.HIGH_QUALITY_FAT,
  MealRewardCategory.FIBRE,
  MealRewardCategory.UNIQUE_PLANT_COUNT,
  MealRewardCategory.HEALTHY_PROTEIN,
];

/** Returns the rewards for the contents of the meal. Those that are still locked come last. */
export const selectMindfulRewardsBreakdownItems = createSelector([selectRewardBreakdown], (breakdown) =>
  breakdown
    ?.filter(({ category }) => NUTRITION_CATEGORIES.includes(category))
    .sort((one, other) => Number(one.isLocked ?? false) - Number(other.isLocked ?? false)),
);
