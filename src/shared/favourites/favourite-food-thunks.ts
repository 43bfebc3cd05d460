import type { Food } from '~/domain/meal/food';
import { createServiceThunk, type ServiceThunkApi } from '~/services/base/create-service-thunk';
import { dispatchMutation, dispatchQuery } from '~/services/base/dispatch-endpoint';
import { isUnanswered } from '~/services/base/fetch-error';
import { favouritesApi } from '~/services/monolith/favourite-foods';
import type { RootState } from '~/store/root-reducer';
import { addFavFood, removeFavFood, setFavFoods } from '~/store/slices/favourites';
import { FoodsSelectors } from '~/store/slices/food';

const PAGE_SIZE = 100;

const { getFavouriteFoods, setFavouriteFoodById, deleteFavouriteFoodById } = favouritesApi.endpoints;

type Api = ServiceThunkApi<RootState>;

/**
 * Number of times that a favourite was added or removed. If it changes while the list loads, the list may be
 * outdated.
 */
let changes = 0;

async function readAll(dispatch: Api['dispatch']): Promise<Food[]> {
  const foods: Food[] = [];
  for (let offset = 0; ; offset += PAGE_SIZE) {
    const request = getFavouriteFoods.initiate({ limit: PAGE_SIZE, offset }, { forceRefetch: true });
    const { results = [] } = await dispatchQuery(dispatch, request);
    foods.push(...results);
    if (results.length < PAGE_SIZE) return foods;
  }
}

/** Loads all favourite foods into the store. If one page fails to load, the store stays as it is. */
export const retrieveFavouriteFoods = createServiceThunk(
  'food/retrieveFavouriteFoods',
  async (_: void, { dispatch }) => {
    let changesBefore: number;
    let foods: Food[];
    do {
      changesBefore = changes;
      foods = await readAll(dispatch);
    } while (changes !== changesBefore);
    dispatch(setFavFoods(foods));
  },
);

/** Sends a change. If the response was lost, reloads the list to find out whether the change was saved. */
async function change(dispatch: Api['dispatch'], request: Parameters<typeof dispatchMutation>[1]) {
  try {
    await dispatchMutation(dispatch, request);
    changes += 1;
  } catch (failure) {
    if (isUnanswered(failure)) void dispatch(retrieveFavouriteFoods());
    throw failure;
  }
}

/** Adds a food to the favourites. Fails if the food isn't in the store. */
export const addFavouriteFood = createServiceThunk(
  'food/setFavouriteFood',
  async (id: string, { dispatch, getState }: Api) => {
    const food = FoodsSelectors.selectById(getState(), id);
    if (!food) throw new Error('Food not found');
    await change(dispatch, setFavouriteFoodById.initiate(id));
    dispatch(addFavFood(food));
  },
);

export const deleteFavouriteFood = createServiceThunk(
  'food/removeFavouriteFood',
  async (id: string, { dispatch }) => {
    await change(dispatch, deleteFavouriteFoodById.initiate(id));
    dispatch(removeFavFood(id));
  },
);
