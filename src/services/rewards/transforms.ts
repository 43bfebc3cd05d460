import {
  LevelBenefit,
  MealRewardCategory,
  type LevelPurchase,
  type MealReward,
  type RewardBreakdown,
  type StreakDay,
} from '~/domain/meal/meal-reward';

import { getRewardsStreakDayStatus } from './day-status';
import {
  AvatarMood,
  Currency,
  UnlockedItemType,
  type CharacterProgress,
  type LevelDetails,
  type PlantDiversity,
  type RewardedFood,
  type RewardsStreaks,
  type RewardsSummary,
  type UnlockedItem,
  type Wallet,
  type WalletAccount,
} from './types';

interface ServerLevelDetails {
  current_level_number?: number;
  next_level_price: number;
}

/** The status of each day, by local date. */
type ServerStreakStatus = Record<string, string>;

interface ServerUnlockedItem {
  type: string;
  unlocked_level?: number;
  price?: number;
  currency?: string;
  product_id?: string;
  unlocks_rewards?: string[];
  repairable_date?: string;
}

export interface ServerRewardsSummary {
  level_details: ServerLevelDetails;
  wallet: WalletAccount[];
  greeting_text?: string;
  streak: { length: number; total_length: number; latest_hit_date?: string };
  avatar_metadata?: { mood?: string };
  unlocked_items?: ServerUnlockedItem[];
  aggregated_logging_details: { total_meals_today: number; total_plants_this_week: number };
}

export interface ServerRewardBreakdown {
  currency: string;
  value?: number;
  category: MealRewardCategory;
  category_amount?: number;
  category_unit?: string;
  is_locked?: boolean;
  unlocks_at_level?: number;
  reward_rating?: number;
  foods?: RewardedFood[];
}

export interface ServerMealReward {
  bean_value_rating?: number;
  reward_breakdowns: ServerRewardBreakdown[];
  total_premium_currency_value?: number;
  is_streak_trigger?: boolean;
  streak: { current_streak_length: number; streak_status: ServerStreakStatus };
}

export interface ServerRewardsStreaks {
  streak_status: ServerStreakStatus;
  current_streak_total_length: number;
  longest_streak_length: number;
  total_streak_hit_dates: number;
}

export interface ServerCharacterProgress {
  level_details: ServerLevelDetails;
  wallet: WalletAccount[];
  rewards: { category: string; unlocks_at_level: number; is_locked: boolean }[];
}

export interface ServerPlantDiversity {
  total_plants: number;
  total_plant_target: number;
  plants: RewardedFood[];
}

export interface ServerLevelPurchase {
  beans_before_purchase: number;
  beans_after_purchase: number;
  new_level: number;
  previous_level: number;
  new_benefits: string[];
}

/** Returns the value that equals `text`, or `undefined` if the app doesn't know it. */
const knownValue = <Value extends string>(values: Record<string, Value>, text?: string): Value | undefined =>
  Object.values(values).find((value) => value === text);

const transformLevelDetails = (details: ServerLevelDetails): LevelDetails => ({
  currentLevel: details.current_level_number,
  nextLevelPrice: details.next_level_price,
});

function transformWallet(accounts: readonly WalletAccount[]): Wallet {
  const wallet: Wallet = { BEAN: 0, AVOCADO: 0 };
  for (const { currency, balance } of accounts) {
    const known = knownValue(Currency, currency);
    if (known) wallet[known] = balance;
  }
  return wallet;
}

const transformStreakStatus = (days: ServerStreakStatus): StreakDay[] =>
  Object.entries(days).map(([date, status]) => ({ date, status: getRewardsStreakDayStatus(date, status) }));

function transformUnlockedItem(item: ServerUnlockedItem): UnlockedItem[] {
  const type = knownValue(UnlockedItemType, item.type);
  switch (type) {
    case undefined:
      return [];
    case UnlockedItemType.LEVEL_UPDATE_METADATA:
      return [
        {
          type,
          unlockedLevel: item.unlocked_level ?? 0,
          price: item.price ?? 0,
          currency: item.currency === Currency.BEAN ? Currency.BEAN : Currency.AVOCADO,
          productId: item.product_id,
          unlocksRewards: item.unlocks_rewards,
        },
      ];
    case UnlockedItemType.STREAK_REPAIR_AVAILABLE:
      return [{ type, repairableDate: item.repairable_date }];
    default:
      return [{ type }];
  }
}

export const transformRewardsSummary = (answer: ServerRewardsSummary): RewardsSummary => ({
  levelDetails: transformLevelDetails(answer.level_details),
  wallet: transformWallet(answer.wallet),
  greetingText: answer.greeting_text,
  streak: {
    length: answer.streak.length,
    totalLength: answer.streak.total_length,
    latestHitDate: answer.streak.latest_hit_date,
  },
  avatarMetadata: answer.avatar_metadata && { mood: knownValue(AvatarMood, answer.avatar_metadata.mood) },
  unlockedItems: (answer.unlocked_items ?? []).flatMap(transformUnlockedItem),
  totalMealsToday: answer.aggregated_logging_details.total_meals_today,
  totalPlantsThisWeek: answer.aggregated_logging_details.total_plants_this_week,
});

const transformRewardBreakdown = (breakdown: ServerRewardBreakdown): RewardBreakdown => ({
  beans: breakdown.currency === Currency.BEAN ? (breakdown.value ?? 0) : 0,
  category: breakdown.category,
  categoryAmount: breakdown.category_amount,
  categoryUnit: breakdown.category_unit,
  isLocked: breakdown.is_locked,
  unlocksAtLevel: breakdown.unlocks_at_level,
  rewardRating: breakdown.reward_rating,
  foodItems: (breakdown.foods ?? []).map(({ id, name, photos }) => ({
    id,
    name,
    imageUrl: photos?.[0]?.url,
  })),
});

export const transformMealReward = (answer: ServerMealReward): MealReward => ({
  rewardCollectionRating: answer.bean_value_rating,
  rewardBreakdown: answer.reward_breakdowns.map(transformRewardBreakdown),
  premiumCurrency: answer.total_premium_currency_value,
  isStreakTrigger: answer.is_streak_trigger,
  streaks: {
    currentStreakLength: answer.streak.current_streak_length,
    streakStatus: transformStreakStatus(answer.streak.streak_status),
  },
});

export const transformRewardsStreaks = (answer: ServerRewardsStreaks): RewardsStreaks => ({
  streakStatus: transformStreakStatus(answer.streak_status),
  currentStreakLength: answer.current_streak_total_length,
  longestStreakLength: answer.longest_streak_length,
  totalStreakHitDates: answer.total_streak_hit_dates,
});

export const transformGetCharacterProgress = (answer: ServerCharacterProgress): CharacterProgress => ({
  levelDetails: transformLevelDetails(answer.level_details),
  wallet: transformWallet(answer.wallet),
  rewards: answer.rewards.map((reward) => ({
    category: knownValue(MealRewardCategory, reward.category),
    unlocksAtLevel: reward.unlocks_at_level,
    isLocked: reward.is_locked,
  })),
});

export const transformGetPlantDiversity = (answer: ServerPlantDiversity): PlantDiversity => ({
  totalPlants: answer.total_plants,
  totalPlantTarget: answer.total_plant_target,
  plants: answer.plants,
});

export const transformLevelPurchase = (answer: ServerLevelPurchase): LevelPurchase => ({
  balanceBeforePurchase: answer.beans_before_purchase,
  balanceAfterPurchase: answer.beans_after_purchase,
  currentLevel: answer.new_level,
  previousLevel: answer.previous_level,
  newBenefits: answer.new_benefits.map((benefit) => knownValue(LevelBenefit, benefit)),
});
