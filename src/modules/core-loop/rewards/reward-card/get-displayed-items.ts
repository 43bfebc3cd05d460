import type { RewardBreakdown } from '~/domain/meal/meal-reward';

export type FoodItem = RewardBreakdown['foodItems'][number];

export const MAX_ITEMS_SHOWN = 5;
export const PLACEHOLDER_ID = 'placeholder';

/** Stands for the foods that the row has no room for. */
export interface PlaceholderItem {
  id: typeof PLACEHOLDER_ID;
  placeholder: true;
  remainingCount: number;
}

/** An empty slot keeps the grid's shape. */
export type DisplayedItem = FoodItem | PlaceholderItem | undefined;

/** The foods of a reward in whole rows: all of them, or one row. */
export function getDisplayedItems(foodItems: readonly FoodItem[], displayAll: boolean) {
  const filled: DisplayedItem[] = displayAll ? [...foodItems] : foodItems.slice(0, MAX_ITEMS_SHOWN);
  if (foodItems.length > filled.length) {
    const remainingCount = foodItems.length - MAX_ITEMS_SHOWN + 1;
    filled[MAX_ITEMS_SHOWN - 1] = { id: PLACEHOLDER_ID, placeholder: true, remainingCount };
  }
  const slots = Math.ceil(filled.length / MAX_ITEMS_SHOWN) * MAX_ITEMS_SHOWN;
  const displayedItems = Array.from({ length: slots }, (_, index) => filled[index]);
  return { displayedItems, lastAnimatedItemIndex: (displayAll ? slots : filled.length) - 1 };
}
