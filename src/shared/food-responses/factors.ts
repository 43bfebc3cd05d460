import type { IconName } from 'design-system/blocks/icon/DSIcon';

import {
  FactorCategoryNames,
  type FoodResponse,
  type FoodResponseFactor,
  type FoodResponseType,
} from '~/domain/meal/food-responses';
import type { NutritionRecord } from '~/domain/meal/meal-score';
import '~/translations/en/food-responses';
import { t } from '~/translations/i18n';
import type { TranslationKey } from '~/translations/types';
import { FormatMacroQuantity } from '~/utils/format-quantity';

export type FactorCategory = (typeof FactorCategoryNames)[number];
export type ShownFactor = FoodResponseFactor & { category: FactorCategory };

type TextsByRank = { readonly [Rank in string]?: TranslationKey };

const moreIsBetter: TextsByRank = {
  Excellent: 'food-responses-card.factor-description.quantity-high',
  Good: 'food-responses-card.factor-description.quantity-medium',
  Average: 'food-responses-card.factor-description.quantity-medium',
  Poor: 'food-responses-card.factor-description.quantity-low',
  Bad: 'food-responses-card.factor-description.quantity-very-low',
};
const lessIsBetter: TextsByRank = {
  Excellent: 'food-responses-card.factor-description.quantity-very-low',
  Good: 'food-responses-card.factor-description.quantity-low',
  Average: 'food-responses-card.factor-description.quantity-medium',
  Poor: 'food-responses-card.factor-description.quantity-medium',
  Bad: 'food-responses-card.factor-description.quantity-high',
};
const processingLevels: TextsByRank = {
  Excellent: 'food-responses-card.factor-description.processing-level-unprocessed',
  Good: 'food-responses-card.factor-description.processing-level-unprocessed',
  Average: 'food-responses-card.factor-description.processing-level-processed',
  Poor: 'food-responses-card.factor-description.processing-level-processed',
  Bad: 'food-responses-card.factor-description.processing-level-ultra-processed',
};

interface FactorLook {
  icon: IconName;
  title: TranslationKey;
  amount?: keyof NutritionRecord;
  /** One text for all ranks, or one for each. If it is missing, the rank itself is shown. */
  description?: TranslationKey | TextsByRank;
}

const boost = 'food-responses-card.factor-title.gut-health-boost';

export const factorLooks: Record<FactorCategory, FactorLook> = {
  protein: {
    icon: 'Protein',
    title: 'food-responses-card.factor-title.protein',
    amount: 'protein',
    description: moreIsBetter,
  },
  fat_quality: { icon: 'FatTick', title: 'food-responses-card.factor-title.fat-quality' },
  salt: {
    icon: 'Salt',
    title: 'food-responses-card.factor-title.salt',
    amount: 'sodium',
    description: lessIsBetter,
  },
  gi: { icon: 'CarbsTick', title: 'food-responses-card.factor-title.gi' },
  sugar: {
    icon: 'SugarSimple',
    title: 'food-responses-card.factor-title.sugar',
    amount: 'sugar',
    description: lessIsBetter,
  },
  fibre: {
    icon: 'Fiber',
    title: 'food-responses-card.factor-title.fibre',
    amount: 'fibre',
    description: moreIsBetter,
  },
  processing: {
    icon: 'Processed',
    title: 'food-responses-card.factor-title.processing',
    description: processingLevels,
  },
  fruit: { icon: 'Microbes', title: boost, description: 'food-responses-card.factor-description.fruit' },
  vegetable: {
    icon: 'Microbes',
    title: boost,
    description: 'food-responses-card.factor-description.vegetable',
  },
  fermentation: {
    icon: 'Microbes',
    title: boost,
    description: 'food-responses-card.factor-description.fermentation',
  },
  dark_chocolate: {
    icon: 'Microbes',
    title: boost,
    description: 'food-responses-card.factor-description.dark-chocolate',
  },
  meat: {
    icon: 'Meat',
    title: 'food-responses-card.factor-title.gut-health-penalty',
    description: 'food-responses-card.factor-description.meat',
  },
  fat_quantity: { icon: 'Fat', title: 'food-responses-card.factor-title.fat-quantity', amount: 'fat' },
  carb_quantity: {
    icon: 'Carbs',
    title: 'food-responses-card.factor-title.carb-quantity',
    amount: 'carbohydrate',
  },
  booster_label: { icon: 'GutBooster', title: 'food-responses-card.factor-title.booster-label' },
};

function describeRank({ category, rank }: ShownFactor): string | undefined {
  if (!rank) return undefined;
  const { description } = factorLooks[category];
  if (!description) return rank;
  const text = typeof description === 'string' ? description : description[rank];
  return text && t(text);
}

/** Returns the amount of a factor and its rating, such as "8g · Medium". */
export function describeFactor(factor: ShownFactor, macros: NutritionRecord | undefined): string {
  const { amount } = factorLooks[factor.category];
  const grams = amount && macros?.[amount];
  const parts = [typeof grams === 'number' ? FormatMacroQuantity(grams) : undefined, describeRank(factor)];
  return parts.filter(Boolean).join(' · ');
}

const isShown = (factor: FoodResponseFactor): factor is ShownFactor =>
  (FactorCategoryNames as readonly string[]).includes(factor.category);

/** Removes factors that say nothing about this food, such as the quality of fat in a food without fat. */
export const removeIrrelevantFactors = (
  { factors, rank }: FoodResponse,
  type: FoodResponseType,
  macros: NutritionRecord | undefined,
  hasReceivedAllResults: boolean,
): ShownFactor[] | undefined =>
  factors?.filter(isShown).filter(({ category }) => {
    const hasNoImpact = rank === 'No Impact';
    switch (category) {
      case 'booster_label':
        return hasReceivedAllResults;
      case 'gi':
        return type !== 'blood-sugar' || !(hasNoImpact || macros?.sugar === 0);
      case 'fat_quality':
        if (type === 'blood-sugar') return true;
        return !(macros?.fat === 0 || (type === 'blood-fat' && hasNoImpact));
      default:
        return true;
    }
  });

const leadingFactors: { readonly [Type in FoodResponseType]?: ShownFactor } = {
  'blood-sugar': { category: 'carb_quantity' },
  'blood-fat': { category: 'fat_quantity' },
};

/**
 * Returns the factors behind a response, its main nutrient first. Returns `undefined` if the service sent no
 * factors.
 */
export function listFactors(
  response: FoodResponse,
  type: FoodResponseType,
  macros: NutritionRecord | undefined,
  hasReceivedAllResults: boolean,
): ShownFactor[] | undefined {
  const factors = removeIrrelevantFactors(response, type, macros, hasReceivedAllResults);
  const leading = leadingFactors[type];
  return factors && (leading ? [leading, ...factors] : factors);
}
