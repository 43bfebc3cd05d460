import { StackActions } from '@react-navigation/native';
import { useCallback, useState } from 'react';
import { useStore } from 'react-redux';

import { getFoodById } from '~/services/monolith/food-requests';
import { useMessage } from '~/shared/messages/use-message';
import type { RootState } from '~/store/root-reducer';
import { selectStudyCountry } from '~/store/slices/auth-selectors';
import { FavFoodsSelectors } from '~/store/slices/favourites';
import { FoodsSelectors, setFood } from '~/store/slices/food';
import { useAppDispatch, type AppDispatch } from '~/store/store';
import '~/translations/en/food-search';
import { t } from '~/translations/i18n';
import { navigationRef } from '~/utils/navigation';

import { addFavouriteFood, deleteFavouriteFood } from './favourite-food-thunks';
import { oneAtATime } from './one-at-a-time';

interface Options {
  /** If true, the message after adding a food offers to open the list. */
  shouldDisplayViewAllAction: boolean;
}

/**
 * Works from any screen, because the member may move on while the toast is visible. Opens a new search stack.
 * In an existing one, a tap on a food would do what that stack was opened for.
 */
const goToFavouriteFoods = () =>
  navigationRef.dispatch(
    StackActions.push('SearchStack', { screen: 'MyFavouriteFoods', flow: 'my-favourites' }),
  );

/** Returns a function that adds a food to the favourites, or removes it. */
export function useToggleFavouriteFood({ shouldDisplayViewAllAction }: Options) {
  const dispatch = useAppDispatch();
  const store = useStore<RootState>();
  const { showToast } = useMessage();
  const [isFetching, setIsFetching] = useState(false);

  const toggleIsFavourite = useCallback(
    (id: string) =>
      oneAtATime(id, async () => {
        const viewAll = {
          label: t('favourites.go-to-favourites').toUpperCase(),
          action: goToFavouriteFoods,
        };
        setIsFetching(true);
        const isFavourite = FavFoodsSelectors.selectById(store.getState(), id) !== undefined;
        const isDone = isFavourite ? await remove(dispatch, id) : await add(dispatch, store.getState, id);
        setIsFetching(false);
        const outcomes = isFavourite
          ? (['favourites.unfavourited-food-message', 'favourites.failed-food-unfavourite'] as const)
          : (['favourites.favourited-food-message', 'favourites.failed-food-favourite'] as const);
        showToast(t(outcomes[isDone ? 0 : 1]), {
          actions: shouldDisplayViewAllAction && !isFavourite ? [viewAll] : undefined,
        });
      }),
    [dispatch, store, showToast, shouldDisplayViewAllAction],
  );
  return { isFetching, toggleIsFavourite };
}

const remove = async (dispatch: AppDispatch, id: string) =>
  deleteFavouriteFood.fulfilled.match(await dispatch(deleteFavouriteFood(id)));

async function add(dispatch: AppDispatch, getState: () => RootState, id: string) {
  if (!FoodsSelectors.selectById(getState(), id)) {
    try {
      dispatch(setFood(await getFoodById(dispatch, { id, country: selectStudyCountry(getState()) })));
    } catch {
      return false;
    }
  }
  return addFavouriteFood.fulfilled.match(await dispatch(addFavouriteFood(id)));
}
