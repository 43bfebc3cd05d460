import { plainGet } from '~/services/base/plain-request';
import type { RecipeCard } from '~/services/recipe-controller/types';
import type { RecipeFilter } from '~/store/slices/browse';

import { recipeServiceApi } from './client';

const ONE_HOUR_S = 3600;

interface RecipeSearch {
  filter: RecipeFilter;
  searchTerm?: string;
  /** From 0. */
  page: number;
  size: number;
  country: string;
}

/** Describes a rail of recipes that the service should return. */
export interface RailDefinition {
  rail_name?: string;
  recipe_tags?: string[];
  meal_tags?: string[];
  plant_powered?: boolean;
  recipe_total_time_maximum?: number;
  recipe_creator?: string;
  diet_category?: string;
  origin?: string;
}

/** The filters of a rail, with the same names as in the recipe search. */
export interface RailFilters {
  country?: string;
  plant_powered?: boolean;
  diet_category?: string;
  meal_tag?: string[];
  recipe_tags?: string[];
  recipe_nutrition?: string[];
  recipe_total_time_maximum?: number;
  recipe_creator?: string;
  search_term?: string;
}

export interface RecipeRail {
  rail_name: string;
  rail_rank: number | string;
  rail_filters: RailFilters;
  recipes: RecipeCard[];
}

export const recipeServiceEndpoints = recipeServiceApi.injectEndpoints({
  endpoints: (build) => ({
    searchRecipes: build.query<{ recipes: RecipeCard[] }, RecipeSearch>({
      query: ({ filter, searchTerm, page, size, country }) => ({
        url: 'recipes/search',
        method: 'POST',
        body: {
          country,
          search_term: searchTerm || undefined,
          plant_powered: filter.plantPowered,
          diet_category: filter.foodPreference,
          meal_tag: filter.mealCategories,
          recipe_tags: filter.recipeTags,
          recipe_nutrition: filter.nutritionTags,
          recipe_total_time_maximum: filter.maximumTime,
          recipe_creator: filter.recipeCreator,
          page,
          size,
        },
      }),
      keepUnusedDataFor: ONE_HOUR_S,
    }),
    foodTabCustomRecipeRails: build.query<
      RecipeRail[],
      { country: string; /** If empty, the service chooses. */ railDefinition: RailDefinition[] }
    >({
      query: ({ country, railDefinition }) => ({
        url: 'recipes/rails',
        method: 'POST',
        body: { country, rail_definition: railDefinition },
      }),
    }),

    // No screen uses this endpoint of the service.
    foodTabRailRecipes: build.query(plainGet('recipes/foodTabRail')),
  }),
});

export const { useLazySearchRecipesQuery, useFoodTabCustomRecipeRailsQuery } = recipeServiceEndpoints;
