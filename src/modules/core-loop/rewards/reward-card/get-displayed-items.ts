import type { RewardBreakdown } from '~/domain/meal/meal-reward';

export type FoodItem = RewardBreakdown['foodItems'][number];

export const MAX_ITEMS_SHOWN = 5;
export const PLACEHOLDER_ID = 'placeholder';

/** The last tile of the row, which stands for all foods that don't fit in. */
export interface PlaceholderItem {
  id: typeof PLACEHOLDER_ID;
  placeholder: true;
  remainingCount: number;
}

/** An empty slot is `undefined`. It keeps the foods aligned in columns. */
export type DisplayedItem = FoodItem | PlaceholderItem | undefined;

/** Returns the foods of a reward in complete rows: all of them, or only the first row. */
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
