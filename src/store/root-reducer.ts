import type { Reducer, UnknownAction } from '@reduxjs/toolkit';

import { keepUnchanged } from '~/utils/keep-unchanged';
import { rootKeysReset, stateRestored } from '~/utils/state-restored';

import { isOfKind } from './is-of-kind';
import type { ServiceClient } from './service-clients';
import { addFoodToDatabaseSlice } from './slices/add-food-to-database';
import { appSlice, manualPurgeWithExceptions } from './slices/app';
import { authSlice } from './slices/auth';
import { browseSlice } from './slices/browse';
import { communityChatSlice } from './slices/community-chat';
import { confirmMealTrackingSlice } from './slices/confirm-meal-tracking';
import { confirmableQuantityModalSlice } from './slices/confirmable-quantity-modal';
import { contentSlice } from './slices/content';
import { coreLoopSlice } from './slices/core-loop';
import { coreLoopMealLoggingSlice } from './slices/core-loop-meal-logging';
import { currentMealSwapsSlice } from './slices/current-meal-swaps';
import { devSlice } from './slices/dev';
import { dietAssessmentSlice } from './slices/diet-assessment';
import { ediblesSearchSlice } from './slices/edibles-search';
import { favouritesSlice } from './slices/favourites';
import { foodSlice } from './slices/food';
import { foodInEditQuantitySlice } from './slices/food-in-edit-quantity';
import { freemiumOnboardingSlice } from './slices/freemium-onboarding';
import { hasSeenUISlice } from './slices/has-seen-ui';
import { improveSlice } from './slices/improve';
import { journalSlice } from './slices/journal';
import { mealLoggingSlice } from './slices/meal-logging';
import { membershipSlice } from './slices/membership';
import { notificationSlice } from './slices/notifications';
import { npsSlice } from './slices/nps';
import { onboardingSlice } from './slices/onboarding';
import { outboxSlice } from './slices/outbox';
import { programSlice } from './slices/program';
import { recipeSlice } from './slices/recipe';
import { recipeEditSlice } from './slices/recipe-edit';
import { referralSlice } from './slices/referral';
import { resultsPlaybackSlice } from './slices/results-playback';
import { screenSessionSlice } from './slices/screen-session';
import { searchSlice } from './slices/search';
import { shoppingListSlice } from './slices/shopping-list';
import { taskSlice } from './slices/task';
import { trafficRoutingSlice } from './slices/traffic-routing';
import { userDietPreferencesSlice } from './slices/user-diet-preferences';
import { userProfileSlice } from './slices/user-profile';

const slices = {
  app: appSlice.reducer,
  auth: authSlice.reducer,
  browse: browseSlice.reducer,
  ediblesSearch: ediblesSearchSlice.reducer,
  dev: devSlice.reducer,
  shoppingList: shoppingListSlice.reducer,
  food: foodSlice.reducer,
  recipe: recipeSlice.reducer,
  mealLogging: mealLoggingSlice.reducer,
  journal: journalSlice.reducer,
  search: searchSlice.reducer,
  confirmableQuantityModal: confirmableQuantityModalSlice.reducer,
  recipeEdit: recipeEditSlice.reducer,
  favourites: favouritesSlice.reducer,
  nps: npsSlice.reducer,
  referral: referralSlice.reducer,
  task: taskSlice.reducer,
  notifications: notificationSlice.reducer,
  userProfile: userProfileSlice.reducer,
  dietAssessment: dietAssessmentSlice.reducer,
  addFoodToDatabase: addFoodToDatabaseSlice.reducer,
  content: contentSlice.reducer,
  screenSession: screenSessionSlice.reducer,
  trafficRouting: trafficRoutingSlice.reducer,
  resultsPlayback: resultsPlaybackSlice.reducer,
  freemiumOnboarding: freemiumOnboardingSlice.reducer,
  hasSeenUi: hasSeenUISlice.reducer,
  improve: improveSlice.reducer,
  membership: membershipSlice.reducer,
  userDietPreferences: userDietPreferencesSlice.reducer,
  program: programSlice.reducer,
  onboarding: onboardingSlice.reducer,
  outbox: outboxSlice.reducer,
  communityChat: communityChatSlice.reducer,
  coreLoop: coreLoopSlice.reducer,
  foodInEditQuantity: foodInEditQuantitySlice.reducer,
  confirmMealTracking: confirmMealTrackingSlice.reducer,
  coreLoopMealLogging: coreLoopMealLoggingSlice.reducer,
  currentMealSwaps: currentMealSwapsSlice.reducer,
};

type SliceStates = { [RootKey in keyof typeof slices]: ReturnType<(typeof slices)[RootKey]> };
type ServiceCaches = { [Client in ServiceClient as Client['reducerPath']]: ReturnType<Client['reducer']> };

export type RootState = SliceStates & ServiceCaches;

/**
 * Wraps a reducer so that equal values keep their identity. Otherwise, a repeated response would re-render
 * screens and save entries again.
 */
const steady =
  <State>(reducer: Reducer<State>): Reducer<State> =>
  (state, action) =>
    keepUnchanged(state, reducer(state, action));

const steadySlices = Object.entries<Reducer>(slices).map(
  ([rootKey, reducer]) => [rootKey, steady(reducer)] as const,
);

/** Returns only the app slice. All others start again with their initial state. */
export function purge({ app }: RootState): Partial<RootState> {
  return { app: { ...app, justLoggedIn: false } };
}

type Fields = Record<string, unknown>;

/** Merges saved fields into the initial state. Skips fields that an older app saved in another form. */
function restoreSlice<Slice extends object>(initial: Slice, saved: object): Slice {
  const fitting = Object.entries(saved).filter(([field, value]) =>
    isOfKind(initial[field as keyof Slice], value),
  );
  return { ...initial, ...Object.fromEntries(fitting) };
}

/**
 * Restores the saved slices. Skips service clients that have joined the store, because they restore their own
 * cache. The caches of others stay in the state until their client joins.
 */
function restore(
  state: RootState,
  saved: ReturnType<typeof stateRestored>['payload'],
  services: Readonly<Record<string, Reducer>>,
): RootState {
  const restored = Object.entries(saved)
    .filter(([rootKey]) => !(rootKey in services))
    .map(([rootKey, fields]) => [
      rootKey,
      restoreSlice(state[rootKey as keyof SliceStates] ?? {}, fields ?? {}),
    ]);
  return { ...state, ...Object.fromEntries(restored) };
}

export type RootReducer = Reducer<RootState, UnknownAction, Partial<RootState>>;

/**
 * Creates the reducer for all slices and for `services`. Service clients can be added to `services` later.
 */
export function createRootReducer(services: Readonly<Record<string, Reducer>>): RootReducer {
  const combined: RootReducer = (state = {}, action) => {
    const changed: Fields = {};
    for (const [rootKey, reducer] of [...steadySlices, ...Object.entries(services)]) {
      const before = (state as Fields)[rootKey];
      const after: unknown = reducer(before, action);
      if (after !== before) changed[rootKey] = after;
    }
    return (Object.keys(changed).length === 0 ? state : { ...state, ...changed }) as RootState;
  };
  return (state, action) => {
    if (state && manualPurgeWithExceptions.match(action)) return combined(purge(state as RootState), action);
    if (state && rootKeysReset.match(action)) {
      const sound = Object.entries(state).filter(([rootKey]) => !action.payload.includes(rootKey));
      return combined(Object.fromEntries(sound) as Partial<RootState>, action);
    }
    if (state && stateRestored.match(action))
      return combined(restore(state as RootState, action.payload, services), action);
    return combined(state, action);
  };
}
