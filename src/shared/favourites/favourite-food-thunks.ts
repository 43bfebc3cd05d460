import { createAsyncThunk } from '@reduxjs/toolkit';

import type { Food } from '~/domain/meal/food';
import { dispatchMutation, dispatchQuery } from '~/services/base/dispatch-endpoint';
import { extractErrorMessage } from '~/services/base/fetch-error';
import { favouritesApi } from '~/services/monolith/favourite-foods';
import type { RootState } from '~/store/root-reducer';
import { selectUsername } from '~/store/slices/auth-selectors';
import { addFavFood, removeFavFood, setFavFoods } from '~/store/slices/favourites';
import { FoodsSelectors } from '~/store/slices/food';
import type { AppDispatch } from '~/store/store';

const PAGE_SIZE = 100;

const { getFavouriteFoods, setFavouriteFoodById, deleteFavouriteFoodById } = favouritesApi.endpoints;

const createFavouritesThunk = createAsyncThunk.withTypes<{
  state: RootState;
  dispatch: AppDispatch;
  rejectValue: string;
}>();

/** Grows with every heart: a list that was read meanwhile may be without it. */
let changes = 0;

async function readAll(dispatch: AppDispatch): Promise<Food[]> {
  const foods: Food[] = [];
  for (let offset = 0; ; offset += PAGE_SIZE) {
    const request = getFavouriteFoods.initiate({ limit: PAGE_SIZE, offset }, { forceRefetch: true });
    const { results = [] } = await dispatchQuery(dispatch, request);
    foods.push(...results);
    if (results.length < PAGE_SIZE) return foods;
  }
}

/** Replaces the stored favourites, or leaves them as they are when one page can't be had. */
export const retrieveFavouriteFoods = createFavouritesThunk(
  'food/retrieveFavouriteFoods',
  async (_: void, { dispatch, getState, rejectWithValue }) => {
    const member = selectUsername(getState());
    const isSameMember = () => selectUsername(getState()) === member;
    try {
      let changesBefore: number;
      let foods: Food[];
      do {
        changesBefore = changes;
        foods = await readAll(dispatch);
      } while (changes !== changesBefore && isSameMember());
      if (isSameMember()) dispatch(setFavFoods(foods));
    } catch (error) {
      return rejectWithValue(extractErrorMessage(error));
    }
  },
);

/** The food has to be among those that were looked at. */
export const addFavouriteFood = createFavouritesThunk(
  'food/setFavouriteFood',
  async (id: string, { dispatch, getState, rejectWithValue }) => {
    const food = FoodsSelectors.selectById(getState(), id);
    if (!food) return rejectWithValue('Food not found');
    try {
      await dispatchMutation(dispatch, setFavouriteFoodById.initiate(id));
      changes += 1;
      dispatch(addFavFood(food));
    } catch (error) {
      return rejectWithValue(extractErrorMessage(error));
    }
  },
);

export const deleteFavouriteFood = createFavouritesThunk(
  'food/removeFavouriteFood',
  async (id: string, { dispatch, rejectWithValue }) => {
    try {
      await dispatchMutation(dispatch, deleteFavouriteFoodById.initiate(id));
      changes += 1;
      dispatch(removeFavFood(id));
    } catch (error) {
      return rejectWithValue(extractErrorMessage(error));
    }
  },
);
