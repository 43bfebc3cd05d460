import type { RecipeFilter } from '~/store/slices/browse';

/** A filter as analytics know it. */
export const recipeFilterAnalytics = ({
  foodPreference,
  maximumTime,
  mealCategories = [],
  nutritionTags = [],
}: RecipeFilter) => ({
  filters: [
    ...(foodPreference ? [foodPreference.toUpperCase()] : []),
    ...(maximumTime ? [`LESS_THAN_${maximumTime}_MINS`] : []),
    ...mealCategories,
    ...nutritionTags,
  ],
});
