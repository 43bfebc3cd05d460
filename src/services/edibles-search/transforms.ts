import { NutritionFilter, ResultType, SearchCategory } from '~/domain/meal/edibles-filters';
import type { EdiblesSearchFilters } from '~/store/slices/edibles-search';

import type {
  Edible,
  EdibleRecord,
  EdiblesPage,
  EdiblesSearchFilterRequest,
  EdiblesSearchResponse,
  EdibleType,
} from './types';

const minutesOfTimeFilter = {
  LESS_THAN_15: 15,
  LESS_THAN_30: 30,
  LESS_THAN_45: 45,
  LESS_THAN_60: 60,
} as const;

export function transformFiltersToSearchAPI(
  { nutrition, mealTypes, diet, totalTime, category, foodLists }: EdiblesSearchFilters,
  includeTemplates = false,
): EdiblesSearchFilterRequest {
  const trueIfSet = (filter: NutritionFilter) => nutrition.includes(filter) || undefined;
  return {
    all_filters: {
      high_fibre: trueIfSet(NutritionFilter.HighFibre),
      high_protein: trueIfSet(NutritionFilter.HighProtein),
      has_fermented: trueIfSet(NutritionFilter.Fermented),
      has_gut_booster: trueIfSet(NutritionFilter.GutBoosters),
    },
    recipe_filters:
      category === SearchCategory.Food
        ? undefined
        : {
            include_ingredients: [],
            diet_category: diet,
            meal_type_tag: mealTypes,
            total_time_maximum: totalTime && minutesOfTimeFilter[totalTime],
            recipe_tags: [],
            is_plant_powered: trueIfSet(NutritionFilter.PlantPowered),
            include_templates: includeTemplates,
          },
    food_filters: category === SearchCategory.Recipe ? undefined : { food_tags: foodLists },
  };
}

const edibleTypes: Readonly<Record<SearchCategory, EdibleType | undefined>> = {
  all: undefined,
  food: 'FOOD',
  recipe: 'RECIPE',
};

export const transformEdibleTypeToAPI = (category: SearchCategory): EdibleType | undefined =>
  edibleTypes[category];

export const transformSearchMutationResponse = ({
  results,
  total_hits,
  search_id,
}: EdiblesSearchResponse): EdiblesPage => ({
  edibles: results?.content?.map(transformEdible) ?? [],
  count: total_hits,
  pageNumber: results?.pageable?.page_number ?? 0,
  pageSize: results?.pageable?.page_size ?? 0,
  isFirstPage: results?.first ?? false,
  isLastPage: results?.last ?? false,
  searchId: search_id,
});

const transformEdible = (record: EdibleRecord): Edible => ({
  id: record.id,
  title: record.name,
  type: record.edible_type === 'RECIPE' ? ResultType.Recipe : ResultType.Food,
  cookTime: record.recipe_time_mins ?? undefined,
  isPublic: record.recipe_is_public ?? undefined,
  origin: record.recipe_origin ?? undefined,
  photoUrl: record.photo_url ?? undefined,
  score: record.score,
  confidence: record.score_confidence ?? undefined,
  tags: record.tags ?? undefined,
});
