import type { PlanCategory } from '../rules/weekly-plan.ts';
import { collection } from './collection.ts';

export interface PlannedRecipe {
  id: string;
  recipeId: string;
  category: PlanCategory;
  /** Portions. */
  quantity: number;
}

/** What a member means to cook in one week. */
export interface WeeklyPlan {
  id: string;
  username: string;
  /** The Monday. */
  startDate: string;
  planned: PlannedRecipe[];
}

export const plans = collection<WeeklyPlan>('plan', ['username']);
