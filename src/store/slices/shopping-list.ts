import { createSlice, type PayloadAction } from '@reduxjs/toolkit';

/** What is ticked off in either view of the list. Every key begins with its plan, so new plans start afresh. */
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
