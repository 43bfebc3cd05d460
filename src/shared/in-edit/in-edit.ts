import { isAnyOf, type Action, type UnknownAction } from '@reduxjs/toolkit';
import { logIgnored } from 'design-system/base/log-ignored';
import { useMemo } from 'react';
import { useStore } from 'react-redux';

import type { RootState } from '~/store/root-reducer';
import { confirmMealTrackingSlice } from '~/store/slices/confirm-meal-tracking';
import { confirmableQuantityModalSlice } from '~/store/slices/confirmable-quantity-modal';
import { setReward } from '~/store/slices/core-loop';
import { coreLoopMealLoggingSlice, selectCurrentMealId } from '~/store/slices/core-loop-meal-logging';
import { currentMealSwapsSlice } from '~/store/slices/current-meal-swaps';
import { foodInEditQuantitySlice } from '~/store/slices/food-in-edit-quantity';
import { mealLoggingSlice, selectMealloggingId } from '~/store/slices/meal-logging';
import { recipeEditSlice } from '~/store/slices/recipe-edit';
import { useAppSelector, type AppDispatch, type AppThunk } from '~/store/store';
import { useSearchNavigation, type SearchNavigation } from '~/utils/navigation';

/** Something that the store holds only one of at a time, such as the meal that the member is editing. */
interface Kind {
  getId: (state: RootState) => string | undefined;
  /** Whether an action changes the item in the store. Such actions don't say which item they mean. */
  isAbout: (action: Action) => boolean;
}

const isOfSlice =
  (...slices: { name: string }[]) =>
  ({ type }: Action) =>
    slices.some(({ name }) => type.startsWith(`${name}/`));

const meal: Kind = {
  getId: selectMealloggingId,
  isAbout: isOfSlice(mealLoggingSlice, confirmableQuantityModalSlice, currentMealSwapsSlice),
};

const isOfPhotographedMeal = isOfSlice(
  coreLoopMealLoggingSlice,
  currentMealSwapsSlice,
  confirmMealTrackingSlice,
  foodInEditQuantitySlice,
);
const photographedMeal: Kind = {
  getId: selectCurrentMealId,
  isAbout: (action) => isOfPhotographedMeal(action) || setReward.match(action),
};

// These two actions say which recipe they mean.
const { keepUnsavedRecipe: _keep, forgetUnsavedRecipe: _forget, ...ofRecipeInEdit } = recipeEditSlice.actions;
const isOfRecipe = isAnyOf(...Object.values(ofRecipeInEdit));
const isOfQuantitySheet = isOfSlice(confirmableQuantityModalSlice);
const recipe: Kind = {
  getId: ({ recipeEdit }) => recipeEdit.recipe.id,
  isAbout: (action) => isOfRecipe(action) || isOfQuantitySheet(action),
};

interface Store {
  dispatch: Parameters<AppThunk>[0];
  getState: () => RootState;
}

/**
 * Returns a `dispatch` for the item with this id. If another item is in edit by then, it ignores actions that
 * would change that one.
 */
function bindToItem({ getId, isAbout }: Kind, { dispatch, getState }: Store, id = getId(getState())) {
  const isInEdit = () => getId(getState()) === id;
  const dispatchForIt = (action: UnknownAction | AppThunk<unknown>) => {
    if (typeof action === 'function' || !isAbout(action)) return dispatch(action as UnknownAction);
    if (!isInEdit()) {
      logIgnored('an action, because another item is in edit', action);
      return action;
    }
    dispatch(action);
    // A meal gets its id with the first change.
    id = getId(getState());
    return action;
  };
  return { dispatch: dispatchForIt as AppDispatch, getState, isInEdit };
}

const moves = ['navigate', 'push', 'replace', 'popTo', 'reset', 'goBack', 'pop', 'popToTop'] as const;

function navigateFrom(navigation: SearchNavigation, isInEdit: () => boolean): SearchNavigation {
  const own = { ...navigation, isFocused: () => isInEdit() && navigation.isFocused() };
  for (const move of moves) {
    const go = navigation[move] as (...route: unknown[]) => void;
    own[move] = (...route: unknown[]) => {
      if (isInEdit()) go(...route);
      else logIgnored('navigation, because another item is in edit', ...route);
    };
  }
  return own;
}

function useInEdit(kind: Kind) {
  const id = useAppSelector(kind.getId);
  const store = useStore() as unknown as Store;
  const navigation = useSearchNavigation();
  return useMemo(() => {
    const { isInEdit, ...held } = bindToItem(kind, store, id);
    return { ...held, navigation: navigateFrom(navigation, isInEdit) };
  }, [kind, id, store, navigation]);
}

/**
 * Returns the functions with which screens change the meal that the member is putting together. If another
 * meal is in edit after a wait, such as for a response, they don't change that one, and don't navigate.
 *
 * The two hooks below do the same for other items.
 */
export const useMealInEdit = () => useInEdit(meal);
/** For the photographed or scanned meal. */
export const useMealInConfirmation = () => useInEdit(photographedMeal);
export const useRecipeInEdit = () => useInEdit(recipe);

/** Like `useMealInEdit`, but for thunks. */
export const holdOnToMeal = (thunk: Store) => bindToItem(meal, thunk);
