/** Filters for the recipes in a rail, in the format of the recipe service. */
export interface RailDefinition {
  rail_name?: string | null;
  meal_tags?: string[] | null;
  recipe_tags?: string[] | null;
  diet_category?: string | null;
  recipe_total_time_maximum?: number | null;
  recipe_creator?: string | null;
  plant_powered?: boolean | null;
}

/** Rails that members see if the request defines no others. */
export const RECIPE_RAILS: RailDefinition[] = [
  { rail_name: 'Dinner in half an hour', meal_tags: ['DINNER'], recipe_total_time_maximum: 30 },
  { rail_name: 'Full of plants', plant_powered: true },
  { rail_name: 'Breakfasts worth getting up for', meal_tags: ['BREAKFAST'] },
  { rail_name: 'Vegetarian dinners', meal_tags: ['DINNER'], diet_category: 'VEGETARIAN' },
  { rail_name: 'A taste of Italy', recipe_tags: ['italian'] },
];
