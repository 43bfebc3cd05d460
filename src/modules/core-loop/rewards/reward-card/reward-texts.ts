import { MealRewardCategory } from '~/domain/meal/meal-reward';
import '~/translations/en/rewards';
import type { t } from '~/translations/i18n';

type Translate = typeof t;

const families = {
  [MealRewardCategory.UNIQUE_PLANT_COUNT]: 'unique-plants',
  [MealRewardCategory.FIBRE]: 'fibre',
  [MealRewardCategory.HIGH_QUALITY_FAT]: 'high-quality-fats',
  [MealRewardCategory.HEALTHY_PROTEIN]: 'healthy-protein',
  [MealRewardCategory.MEAL_LOGGED]: undefined,
  [MealRewardCategory.MEAL_SCORE]: undefined,
} as const;

export function getMealRewardTitle(translate: Translate, category: MealRewardCategory): string {
  const family = families[category];
  return family ? translate(`rewards-breakdown-screen.rewards-items.${family}.title`) : '';
}

/** Returns how much the meal contained, or for a locked reward the level that unlocks it. */
export function getMealRewardSubtitle(
  translate: Translate,
  category: MealRewardCategory,
  categoryAmount = 0,
  isLocked = false,
  level?: number,
): string {
  if (isLocked) return translate('rewards-breakdown-screen.rewards-items.locked.subtitle', { level });
  const family = families[category];
  if (!family) return '';
  const count = Math.round(categoryAmount * 10) / 10;
  return translate(`rewards-breakdown-screen.rewards-items.${family}.subtitle`, { count });
}
