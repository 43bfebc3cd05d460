import { collection } from './collection.ts';

/** What was recognised in a photo or a text, and what the member made of it. */
export interface Suggestion {
  id: string;
  username: string;
  foodIds: string[];
  /** The dish that it became, once its meal is logged. */
  loggedAs?: { mealId: string; dishId: string };
  swaps?: { originalFoodId: string; newFoodId: string }[];
}

export const suggestions = collection<Suggestion>('suggestion');
