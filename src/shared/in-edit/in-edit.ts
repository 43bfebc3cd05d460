import { isAnyOf, type Action, type UnknownAction } from '@reduxjs/toolkit';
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

/** Of some things the store holds one at a time: the one that the member is busy with. */
interface Kind {
  getId: (state: RootState) => string | undefined;
  /** Whether an action is about the one that the store holds, whichever that is. */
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

// Those two say which recipe they mean.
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

/** What only touches the one with this id: once another is in edit, nothing happens to that. */
function holdOnTo({ getId, isAbout }: Kind, { dispatch, getState }: Store, id = getId(getState())) {
  const isInEdit = () => getId(getState()) === id;
  const dispatchForIt = (action: UnknownAction | AppThunk<unknown>) => {
    if (typeof action === 'function' || !isAbout(action)) return dispatch(action as UnknownAction);
    if (!isInEdit()) return action;
    dispatch(action);
    // A meal has an id from its first change on.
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
    own[move] = (...route: unknown[]) => void (isInEdit() && go(...route));
  }
  return own;
}

function useInEdit(kind: Kind) {
  const id = useAppSelector(kind.getId);
  const store = useStore() as unknown as Store;
  const navigation = useSearchNavigation();
  return useMemo(() => {
    const { isInEdit, ...held } = holdOnTo(kind, store, id);
    return { ...held, navigation: navigateFrom(navigation, isInEdit) };
  }, [kind, id, store, navigation]);
}

/**
 * For all that screens do to the meal that the member puts together. What goes on after a wait, say for an answer, acts
 * on the meal that it began with, or does nothing. The same holds for the two below.
 */
export const useMealInEdit = () => useInEdit(meal);
/** The photographed or scanned one. */
export const useMealInConfirmation = () => useInEdit(photographedMeal);
export const useRecipeInEdit = () => useInEdit(recipe);

/** The same for a thunk. */
export const holdOnToMeal = (thunk: Store) => holdOnTo(meal, thunk);
