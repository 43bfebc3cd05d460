import type { PlanCategory } from '~/services/planning/types';

/**
 * A recipe that the member chose before they had a plan. It is passed from screen to screen until there is
 * one.
 */
export interface RecipeToAdd {
  id: string;
  planCategory: PlanCategory;
  /** How the member chose it, for analytics. */
  option: string;
}
