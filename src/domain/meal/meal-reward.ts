/** Reasons why a logged meal earns a reward. */
export const MealRewardCategory = {
  FIBRE: 'FIBRE',
  HIGH_QUALITY_FAT: 'HIGH_QUALITY_FAT',
  MEAL_LOGGED: 'MEAL_LOGGED',
  MEAL_SCORE: 'MEAL_SCORE',
  UNIQUE_PLANT_COUNT: 'UNIQUE_PLANT_COUNT',
  HEALTHY_PROTEIN: 'HEALTHY_PROTEIN',
} as const;
export type MealRewardCategory = (typeof MealRewardCategory)[keyof typeof MealRewardCategory];

/** Rewards that a new level can unlock. */
export const LevelBenefit = {
  FIBRE: 'FIBRE',
  HIGH_QUALITY_FAT: 'HIGH_QUALITY_FAT',
  HEALTHY_PROTEIN: 'HEALTHY_PROTEIN',
  UNIQUE_PLANT_COUNT: 'UNIQUE_PLANT_COUNT',
} as const;
export type LevelBenefit = (typeof LevelBenefit)[keyof typeof LevelBenefit];

/** Status of a day in the streak calendar. */
export const DayStatus = {
  Logged: 'logged',
  Missed: 'missed',
  TodayLogged: 'today-logged',
  TodayEmpty: 'today-empty',
  Empty: 'empty',
  Repairable: 'repairable',
  Repaired: 'repaired',
} as const;
export type DayStatus = (typeof DayStatus)[keyof typeof DayStatus];

export interface StreakDay {
  /** A local date: "2025-03-04". */
  date: string;
  status: DayStatus;
}

export interface RewardBreakdown {
  beans: number;
  category: MealRewardCategory;
  categoryAmount?: number;
  categoryUnit?: string;
  /** If true, the member only earns this from the level `unlocksAtLevel` on. */
  isLocked?: boolean;
  unlocksAtLevel?: number;
  rewardRating?: number;
  foodItems: { id: string; name: string; imageUrl?: string }[];
}

export interface MealReward {
  rewardCollectionRating?: number;
  rewardBreakdown: RewardBreakdown[];
  premiumCurrency?: number;
  /** Whether this is the first meal of its day, so that the streak has grown. */
  isStreakTrigger?: boolean;
  streaks: { currentStreakLength: number; streakStatus: StreakDay[] };
}

export interface LevelPurchase {
  balanceBeforePurchase: number;
  balanceAfterPurchase: number;
  currentLevel: number;
  previousLevel: number;
  /** Contains `null` or `undefined` for benefits that this version of the app doesn't know. */
  newBenefits: (LevelBenefit | null | undefined)[];
}
