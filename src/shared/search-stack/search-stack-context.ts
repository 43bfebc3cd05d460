import { createContext, use } from 'react';

import type { TextServing } from '~/domain/meal/dish';
import type { PlainServing } from '~/domain/meal/serving';
import type { PlanCategory } from '~/services/planning/types';

/** What the member opened the search stack for. */
export type SearchFlow =
  'meal-logging' | 'recipe-editing' | 'search' | 'browse' | 'my-favourites' | 'meal-planning';

/** Where in the meal plan a recipe is to go. */
export interface PlanInfo {
  planCategoryToAddTo: PlanCategory;
  /** From the current week. */
  weekOffsetToAddTo: number;
  addRecipeOption: 'browse' | 'import-recipe' | 'favourites';
}

/** What whoever opens the search stack tells all of its screens. */
export interface SearchStackContextValue {
  /** Without it, picked foods go nowhere. */
  flow?: SearchFlow;
  /** The line of a recipe for which a food is looked for. */
  textServingToReplace?: TextServing & { food?: PlainServing['food'] };
  /** Where recipes are browsed from; "planning" for the meal plan. */
  source?: string;
  planInfo?: PlanInfo;
}

export const searchStackDefaultContext: SearchStackContextValue = {};

export const SearchStackContext = createContext(searchStackDefaultContext);

export const useIsInMealLoggingFlow = () => use(SearchStackContext).flow === 'meal-logging';
