import type { MealRewardCategory, StreakDay } from '~/domain/meal/meal-reward';
import type { Unit } from '~/domain/meal/unit';

export const Currency = { BEAN: 'BEAN', AVOCADO: 'AVOCADO' } as const;
export type Currency = (typeof Currency)[keyof typeof Currency];

/** The mood of the animated character. */
export const AvatarMood = {
  CURIOUS: 'CURIOUS',
  ENERGISED: 'ENERGISED',
  NEUTRAL: 'NEUTRAL',
  SATISFIED: 'SATISFIED',
  SLEEPY: 'SLEEPY',
  THRIVING: 'THRIVING',
} as const;
export type AvatarMood = (typeof AvatarMood)[keyof typeof AvatarMood];

export const UnlockedItemType = {
  LEARNING_METADATA: 'LearningMetadata',
  READINESS_SCORE_METADATA: 'ReadinessScoreMetadata',
  LEVEL_UPDATE_METADATA: 'LevelUpdateMetadata',
  STREAK_REPAIR_AVAILABLE: 'StreakRepairAvailable',
} as const;
export type UnlockedItemType = (typeof UnlockedItemType)[keyof typeof UnlockedItemType];

export type Wallet = Record<Currency, number>;

export interface WalletAccount {
  currency: string;
  balance: number;
}

export interface LevelDetails {
  currentLevel?: number;
  /** In beans. */
  nextLevelPrice: number;
}

/** A level that the member can buy now. */
export interface LevelUpdateItem {
  type: typeof UnlockedItemType.LEVEL_UPDATE_METADATA;
  unlockedLevel: number;
  price: number;
  currency: Currency;
  productId?: string;
  unlocksRewards?: string[];
}

export interface StreakRepairItem {
  type: typeof UnlockedItemType.STREAK_REPAIR_AVAILABLE;
  /** A local date. */
  repairableDate?: string;
}

export type UnlockedItem =
  | LevelUpdateItem
  | StreakRepairItem
  | { type: typeof UnlockedItemType.LEARNING_METADATA }
  | { type: typeof UnlockedItemType.READINESS_SCORE_METADATA };

export interface RewardsSummary {
  levelDetails: LevelDetails;
  wallet: Wallet;
  greetingText?: string;
  streak: { length: number; totalLength: number; latestHitDate?: string };
  avatarMetadata?: { mood?: AvatarMood };
  unlockedItems: UnlockedItem[];
  totalMealsToday: number;
  totalPlantsThisWeek: number;
}

export interface RewardsStreaks {
  streakStatus: StreakDay[];
  currentStreakLength: number;
  longestStreakLength: number;
  totalStreakHitDates: number;
}

export interface CharacterProgress {
  levelDetails: LevelDetails;
  wallet: Wallet;
  rewards: { category?: MealRewardCategory; unlocksAtLevel: number; isLocked: boolean }[];
}

export interface RewardedFood {
  id: string;
  name: string;
  photos?: { url: string }[];
}

export interface PlantDiversity {
  totalPlants: number;
  totalPlantTarget: number;
  plants: RewardedFood[];
}

export interface GenerateMealRewardsRequest {
  load_testing: boolean;
  meal: {
    id?: string;
    /** Time of the request, not of the meal. */
    start_at: string;
    start_at_tz: string;
    dishes: {
      servings: {
        food: { id: string; name?: string; brand_name?: string };
        quantity: number;
        serving_size?: { name: string; unit: Unit; amount: number };
        unit?: Unit;
        eaten: number;
      }[];
      serves?: number;
      serves_eaten?: number;
    }[];
  };
}
