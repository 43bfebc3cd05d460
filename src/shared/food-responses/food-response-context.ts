import { createContext, use } from 'react';

import type { FoodResponseType } from '~/domain/meal/food-responses';
import type { MealScore } from '~/domain/meal/meal-score';

/** Chooses the words. */
export type ScoredItem = 'food' | 'meal' | 'recipe';

export interface FoodResponseContextValue {
  data?: MealScore;
  scoredItem: ScoredItem;
  isShown: boolean;
  /** On that response, else on the one of last time. */
  showModal: (type?: FoodResponseType) => void;
  hideModal: () => void;
  setShow: (isShown: boolean) => void;
  hasNoData: boolean;
  /** Also those of the gut. */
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
