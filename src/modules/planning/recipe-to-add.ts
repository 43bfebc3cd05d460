import type { PlanCategory } from '~/services/planning/types';

/** A recipe that was chosen before there was a plan, and goes along until there is one. */
export interface RecipeToAdd {
  id: string;
  planCategory: PlanCategory;
  /** How the member chose it, for analytics. */
  option: string;
}
