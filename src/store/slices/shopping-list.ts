import { createSlice, type PayloadAction } from '@reduxjs/toolkit';

/**
 * Ticked items in both views of the shopping list. Each key begins with its plan, so a new plan starts
 * without ticks.
 */
export interface ShoppingListState {
  checkedItemsAllView: Record<string, boolean>;
  checkedItemsByRecipeView: Record<string, boolean>;
}

const initialState: ShoppingListState = { checkedItemsAllView: {}, checkedItemsByRecipeView: {} };

type Tick = PayloadAction<{ key: string; checked: boolean }>;

export const shoppingListSlice = createSlice({
  name: 'shoppingList',
  initialState,
  reducers: {
    setCheckedItemAllView(state, { payload }: Tick) {
      state.checkedItemsAllView[payload.key] = payload.checked;
    },
    setCheckedItemByRecipeView(state, { payload }: Tick) {
      state.checkedItemsByRecipeView[payload.key] = payload.checked;
    },
  },
});

export const { setCheckedItemAllView, setCheckedItemByRecipeView } = shoppingListSlice.actions;

interface State {
  shoppingList: ShoppingListState;
}

export const selectCheckedItemsAllView = (state: State) => state.shoppingList.checkedItemsAllView;
export const selectCheckedItemsByRecipeView = (state: State) => state.shoppingList.checkedItemsByRecipeView;
