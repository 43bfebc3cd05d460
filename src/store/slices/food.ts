import { createEntityAdapter, createSlice, type EntityState, type PayloadAction } from '@reduxjs/toolkit';

import type { Food } from '~/domain/meal/food';

export interface FoodState {
  foods: EntityState<Food, string>;
}

type FoodChange = Partial<Food> & Pick<Food, 'id'>;

export const foodsAdapter = createEntityAdapter<Food>();

const initialState: FoodState = { foods: foodsAdapter.getInitialState() };

/** A cache of food details. `getFoodDetails` reads it before it sends a request. */
export const foodSlice = createSlice({
  name: 'food',
  initialState,
  reducers: {
    /**
     * Merges these fields into the stored food. If a food is loaded without its score, the earlier score
     * stays.
     */
    setFood(state, { payload }: PayloadAction<FoodChange>) {
      foodsAdapter.upsertOne(state.foods, payload as Food);
    },
    setFoods(state, { payload }: PayloadAction<FoodChange[]>) {
      foodsAdapter.upsertMany(state.foods, payload as Food[]);
    },
    removeFood(state, { payload }: PayloadAction<string>) {
      foodsAdapter.removeOne(state.foods, payload);
    },
  },
});

export const { setFood, setFoods, removeFood } = foodSlice.actions;

export const FoodsSelectors = foodsAdapter.getSelectors((state: { food: FoodState }) => state.food.foods);
