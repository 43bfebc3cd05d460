import type { Food } from '~/domain/meal/food';
import { recipeScoreOf } from '~/domain/meal/recipe-score';
import type { RecipeCard } from '~/services/recipe-controller/types';

import { baseApi } from './client';

const ONE_DAY_S = 86_400;
const QUARTER_HOUR_S = 900;
const PAGE_SIZE = 35;

export type FoodsBrowseType = 'foods' | 'recipes';

/** A category of foods, or a type of meal. */
export interface BrowseCategory {
  /** Key of the category, such as "gut_boosters". */
  search_name: string;
  name: string;
  ordering?: number;
}

interface RecipePage {
  /** Number of recipes on all pages. */
  count: number;
  results: RecipeCard[];
}

/** Sorts items by a number, highest first. A missing number counts as 0. */
const highestFirst = <Item>(items: readonly Item[], numberOf: (item: Item) => number | null | undefined) =>
  [...items].sort((one, other) => (numberOf(other) ?? 0) - (numberOf(one) ?? 0));

const inOrder = (categories: BrowseCategory[]) => highestFirst(categories, ({ ordering = 0 }) => -ordering);

export const foodBrowseApi = baseApi.injectEndpoints({
  endpoints: (build) => ({
    getFoodCategories: build.query<BrowseCategory[], void>({
      query: () => '/kiv_app/v3/food-tags/',
      transformResponse: inOrder,
      keepUnusedDataFor: ONE_DAY_S,
    }),
    getRecipeCategories: build.query<BrowseCategory[], void>({
      query: () => ({ url: '/kiv_app/v3/recipe-tags/', params: { type: 'meal' } }),
      transformResponse: inOrder,
      keepUnusedDataFor: ONE_DAY_S,
    }),
    getFoodCategoryItemsById: build.query<Food[], { categoryId: string }>({
      query: ({ categoryId }) => `/kiv_app/v3/foods/by-tag/${encodeURIComponent(categoryId)}/`,
      transformResponse: (foods: Food[]) => highestFirst(foods, ({ score }) => score),
      keepUnusedDataFor: QUARTER_HOUR_S,
    }),
    /** Loads the recipes page by page. */
    getRecipesByMealType: build.infiniteQuery<RecipePage, { mealType: string; withScores: boolean }, number>({
      infiniteQueryOptions: {
        initialPageParam: 0,
        getNextPageParam: (_page, pages, offset) =>
          offset + PAGE_SIZE < (pages[0]?.count ?? 0) ? offset + PAGE_SIZE : undefined,
      },
      query: ({ queryArg: { mealType, withScores }, pageParam: offset }) => ({
        url: '/kiv_app/v3/reference-recipes/',
        params: { meal_type: mealType, limit: PAGE_SIZE, offset, with_scores: withScores },
      }),
      transformResponse: (page: RecipePage) => ({
        ...page,
        results: highestFirst(page.results, recipeScoreOf),
      }),
      keepUnusedDataFor: 0,
    }),
  }),
});

export const {
  useGetFoodCategoriesQuery,
  useGetRecipeCategoriesQuery,
  useGetFoodCategoryItemsByIdQuery,
  useGetRecipesByMealTypeInfiniteQuery,
} = foodBrowseApi;
