import type { DietFilter, MealTypeFilter, ResultType } from '~/domain/meal/edibles-filters';
import type { FoodCountry } from '~/services/base/country';

export type EdibleType = 'FOOD' | 'RECIPE';

export interface EdiblesSearchFilterRequest {
  all_filters?: {
    high_fibre?: true;
    high_protein?: true;
    has_fermented?: true;
    has_gut_booster?: true;
  };
  recipe_filters?: {
    include_ingredients: string[];
    diet_category?: DietFilter;
    meal_type_tag: MealTypeFilter[];
    /** Minutes. */
    total_time_maximum?: number;
    recipe_tags: string[];
    is_plant_powered?: true;
    include_templates: boolean;
  };
  food_filters?: { food_tags: string[] };
}

export interface EdiblesSearchRequest extends EdiblesSearchFilterRequest {
  country: FoodCountry;
  search_term: string | null;
  /** If missing, the search finds both foods and recipes. */
  edible_type?: EdibleType;
  /** From 0. */
  page: number;
  size: number;
  source: 'CLASSIC' | 'FREEMIUM';
}

export interface EdiblesSearchResponse {
  search_id?: string;
  total_hits?: number;
  results?: {
    content?: EdibleRecord[];
    pageable?: { page_number: number; page_size: number };
    first?: boolean;
    last?: boolean;
  };
}

export interface EdibleRecord {
  id: string;
  name: string;
  recipe_time_mins?: number | null;
  recipe_is_public?: boolean | null;
  recipe_origin?: string | null;
  photo_url?: string | null;
  score?: number | null;
  score_confidence?: string | null;
  edible_type?: string | null;
  tags?: string[] | null;
}

/** A food or a recipe in a list of results. */
export interface Edible {
  id: string;
  title: string;
  type: ResultType;
  /** Minutes. */
  cookTime?: number;
  isPublic?: boolean;
  origin?: string;
  photoUrl?: string;
  score?: number | null;
  confidence?: string;
  tags?: string[];
}

export interface EdiblesPage {
  edibles: Edible[];
  count?: number;
  pageNumber: number;
  pageSize: number;
  isFirstPage: boolean;
  isLastPage: boolean;
  searchId?: string;
}

export interface SearchResultSelection {
  search_id?: string;
  /** Index of the result in the list, from 0. */
  selected_index: number;
  selected_food_id: string;
}
