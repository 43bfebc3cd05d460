/** Categories for a search. They also decide which filters it offers. */
export const SearchCategory = { All: 'all', Recipe: 'recipe', Food: 'food' } as const;
export type SearchCategory = (typeof SearchCategory)[keyof typeof SearchCategory];

export const ResultType = { Recipe: 'recipe', Food: 'food' } as const;
export type ResultType = (typeof ResultType)[keyof typeof ResultType];

export const NutritionFilter = {
  HighProtein: 'HIGH_PROTEIN',
  HighFibre: 'HIGH_FIBRE',
  GutBoosters: 'GUT_BOOSTERS',
  Fermented: 'FERMENTED',
  PlantPowered: 'PLANT_POWERED',
} as const;
export type NutritionFilter = (typeof NutritionFilter)[keyof typeof NutritionFilter];

export const MealTypeFilter = {
  Breakfast: 'BREAKFAST',
  Lunch: 'LUNCH',
  Dinner: 'DINNER',
  Snacks: 'SNACKS',
  Desserts: 'DESSERTS',
  SidesAppetizers: 'SIDES_APPETIZERS',
} as const;
export type MealTypeFilter = (typeof MealTypeFilter)[keyof typeof MealTypeFilter];

export const DietFilter = { Vegetarian: 'VEGETARIAN', Vegan: 'VEGAN', Pescatarian: 'PESCATARIAN' } as const;
export type DietFilter = (typeof DietFilter)[keyof typeof DietFilter];

export const TotalTimeFilter = {
  LessThan15: 'LESS_THAN_15',
  LessThan30: 'LESS_THAN_30',
  LessThan45: 'LESS_THAN_45',
  LessThan60: 'LESS_THAN_60',
} as const;
export type TotalTimeFilter = (typeof TotalTimeFilter)[keyof typeof TotalTimeFilter];

/** Curated lists of foods; programme challenges open the search with one of them. */
export const FoodListFilter = {
  KivEssentials: 'KIV_ESSENTIALS',
  KivMealBoosters: 'KIV_MEAL_BOOSTERS',
} as const;
export type FoodListFilter = (typeof FoodListFilter)[keyof typeof FoodListFilter];

const isOneOf =
  <Filter extends string>(filters: Record<string, Filter>) =>
  (value: string): value is Filter =>
    Object.values<string>(filters).includes(value);

export const isNutritionFilter = isOneOf(NutritionFilter);
export const isMealTypeFilter = isOneOf(MealTypeFilter);
export const isDietFilter = isOneOf(DietFilter);
export const isTotalTimeFilter = isOneOf(TotalTimeFilter);
export const isFoodListFilter = isOneOf(FoodListFilter);

const NUTRITION_CATEGORIES: Record<NutritionFilter, SearchCategory> = {
  HIGH_PROTEIN: SearchCategory.All,
  HIGH_FIBRE: SearchCategory.All,
  GUT_BOOSTERS: SearchCategory.Food,
  FERMENTED: SearchCategory.Food,
  PLANT_POWERED: SearchCategory.Recipe,
};

function categoryOf(filter: string): SearchCategory | undefined {
  if (isNutritionFilter(filter)) return NUTRITION_CATEGORIES[filter];
  if (isFoodListFilter(filter)) return SearchCategory.Food;
  const isOfRecipes = isMealTypeFilter(filter) || isDietFilter(filter) || isTotalTimeFilter(filter);
  return isOfRecipes ? SearchCategory.Recipe : undefined;
}

export function isFilterDisplayableForCategory(filter: string, category: SearchCategory): boolean {
  const own = categoryOf(filter);
  return category === SearchCategory.All || own === SearchCategory.All || own === category;
}
