import { createContext, use } from 'react';

import type { FoodResponseType } from '~/domain/meal/food-responses';
import type { MealScore } from '~/domain/meal/meal-score';

/** Decides whether the texts say "food", "meal" or "recipe". */
export type ScoredItem = 'food' | 'meal' | 'recipe';

export interface FoodResponseContextValue {
  data?: MealScore;
  scoredItem: ScoredItem;
  isShown: boolean;
  /** Opens the sheet on this response. Without `type`, the selected response stays the same. */
  showModal: (type?: FoodResponseType) => void;
  hideModal: () => void;
  setShow: (isShown: boolean) => void;
  hasNoData: boolean;
  /** True once all results have arrived, including those for gut health. */
  hasReceivedAllResults: boolean;
}

const nothing = () => undefined;

export const FoodResponseContext = createContext<FoodResponseContextValue>({
  scoredItem: 'food',
  isShown: false,
  showModal: nothing,
  hideModal: nothing,
  setShow: nothing,
  hasNoData: false,
  hasReceivedAllResults: false,
});

export const useFoodResponseContext = () => use(FoodResponseContext);
