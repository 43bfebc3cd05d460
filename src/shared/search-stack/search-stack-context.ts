import { createContext, use } from 'react';

import type { TextServing } from '~/domain/meal/dish';
import type { PlainServing } from '~/domain/meal/serving';
import type { PlanCategory } from '~/services/planning/types';

/** Why the member has opened the search stack. */
export type SearchFlow =
  'meal-logging' | 'recipe-editing' | 'search' | 'browse' | 'my-favourites' | 'meal-planning';

/** Place in the meal plan to which a recipe will be added. */
export interface PlanInfo {
  planCategoryToAddTo: PlanCategory;
  /** 0 is the current week. */
  weekOffsetToAddTo: number;
  addRecipeOption: 'browse' | 'import-recipe' | 'favourites';
}

/** Parameters of the search stack. All its screens can read them. */
export interface SearchStackContextValue {
  /** If missing, nothing happens when the member picks a food. */
  flow?: SearchFlow;
  /** The line of a recipe that the picked food will replace. */
  textServingToReplace?: TextServing & { food?: PlainServing['food'] };
  /** Where the member opened the recipes from, for example "planning" for the meal plan. */
  source?: string;
  planInfo?: PlanInfo;
}

export const searchStackDefaultContext: SearchStackContextValue = {};

export const SearchStackContext = createContext(searchStackDefaultContext);

export const useIsInMealLoggingFlow = () => use(SearchStackContext).flow === 'meal-logging';
