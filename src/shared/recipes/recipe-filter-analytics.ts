import type { RecipeFilter } from '~/store/slices/browse';

/** Returns the filter in the form that analytics use. */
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
