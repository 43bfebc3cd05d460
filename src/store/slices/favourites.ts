import { createEntityAdapter, createSlice, type EntityState, type PayloadAction } from '@reduxjs/toolkit';

import type { Food } from '~/domain/meal/food';

export interface FavouritesState {
  foods: EntityState<Food, string>;
}

export const favFoodsAdapter = createEntityAdapter<Food>({
  sortComparer: (one, other) => one.id.localeCompare(other.id),
});

const initialState: FavouritesState = { foods: favFoodsAdapter.getInitialState() };

export const favouritesSlice = createSlice({
  name: 'favourites',
  initialState,
  reducers: {
    addFavFood(state, { payload }: PayloadAction<Food>) {
      favFoodsAdapter.upsertOne(state.foods, payload);
    },
    setFavFoods(state, { payload }: PayloadAction<Food[]>) {
      favFoodsAdapter.setAll(state.foods, payload);
    },
    removeFavFood(state, { payload }: PayloadAction<string>) {
      favFoodsAdapter.removeOne(state.foods, payload);
    },
  },
});

export const { addFavFood, setFavFoods, removeFavFood } = favouritesSlice.actions;

export const FavFoodsSelectors = favFoodsAdapter.getSelectors(
  (state: { favourites: FavouritesState }) => state.favourites.foods,
);
