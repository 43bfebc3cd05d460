import {
  isFoodPreference,
  isMealCategory,
  isNutritionTag,
  totalRecipeTimeMaximum,
} from '~/services/recipe-service/filter-vocabulary';
import type { RecipeFilter } from '~/store/slices/browse';
import '~/translations/en/recipe-browse';
import { t } from '~/translations/i18n';
import { formatDuration } from '~/utils/format-dates';

export const titleOfTime = (minutes: number) =>
  t('recipe-browse.total-recipe-time-maximum.chip-title', { duration: formatDuration(minutes) });

/** Returns the title of a filter tag such as "DINNER", "VEGAN" or "LESS_THAN_30_MINS". */
export function titleOfTag(tag: string): string {
  const diet = tag.toLowerCase();
  if (isMealCategory(tag)) return t(`recipe-browse.meal-category.${tag}`);
  if (isNutritionTag(tag)) return t(`recipe-browse.nutrition-tag.${tag}`);
  if (isFoodPreference(diet)) return t(`recipe-browse.food-preference.${diet}`);
  const minutes = totalRecipeTimeMaximum(tag);
  return minutes ? titleOfTime(minutes) : tag;
}

const toggled = (tags: readonly string[] = [], tag: string) =>
  tags.includes(tag) ? tags.filter((other) => other !== tag) : [...tags, tag];

/** Returns the changed part of the filter after a press on the tag. */
export function toggleTag(filter: RecipeFilter, tag: string): RecipeFilter {
  const diet = tag.toLowerCase();
  const minutes = totalRecipeTimeMaximum(tag);
  if (minutes) return { maximumTime: filter.maximumTime === minutes ? undefined : minutes };
  if (isMealCategory(tag)) return { mealCategories: toggled(filter.mealCategories, tag) };
  if (isNutritionTag(tag)) return { nutritionTags: toggled(filter.nutritionTags, tag) };
  if (isFoodPreference(diet)) return { foodPreference: filter.foodPreference === diet ? undefined : diet };
  return {};
}

/** Returns the tags of a filter, in the order of their chips. */
export const tagsOfFilter = ({
  mealCategories = [],
  nutritionTags = [],
  foodPreference,
  maximumTime,
}: RecipeFilter): string[] => [
  ...mealCategories,
  ...nutritionTags,
  ...(foodPreference ? [foodPreference.toUpperCase()] : []),
  ...(maximumTime ? [`LESS_THAN_${maximumTime}_MINS`] : []),
];
