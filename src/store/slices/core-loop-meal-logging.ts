import { createSelector, createSlice, type PayloadAction } from '@reduxjs/toolkit';

import type { PlainDish, TextServing } from '~/domain/meal/dish';
import type { Photo, ServingSize } from '~/domain/meal/food';
import type { PlainMeal } from '~/domain/meal/meal';
import type { MealType } from '~/domain/meal/meal-type';
import type { PlainServing } from '~/domain/meal/serving';
import { GRAMS_IN, isWeight, Unit } from '~/domain/meal/unit';
import { readNumber } from '~/utils/quantities';
import { getTimeZone } from '~/utils/time-zone';
import { uuid } from '~/utils/uuid';

export interface IngredientServing extends PlainServing {
  /** Alternatives that the photo recognition suggests. */
  quickSwaps?: IngredientServing[];
}

export interface MealInConfirmationDish extends PlainDish {
  servings: IngredientServing[];
}

/** A photographed or scanned meal with one dish. If its name arrives first, all other fields are missing. */
export interface MealInConfirmation extends Partial<Omit<PlainMeal, 'dishes'>> {
  dishes?: MealInConfirmationDish[];
}

export const EditableType = { Serving: 'serving', UnmatchedServing: 'unmatched-serving' } as const;
export type EditableType = (typeof EditableType)[keyof typeof EditableType];

export const EditableAction = { Insert: 'insert', Replace: 'replace' } as const;
export type EditableAction = (typeof EditableAction)[keyof typeof EditableAction];

/** How the food that the member is searching for will change the meal. */
export interface EditableInfo {
  action: EditableAction;
  type: EditableType;
  swapServingId?: string;
  swapFoodId?: string;
  swapUnmatchedServingId?: string;
}

export interface CoreLoopMealLoggingState {
  meal?: MealInConfirmation;
  /**
   * Id of the meal that is being photographed or looked up. Removed once the meal has a name and can be
   * confirmed.
   */
  capturedMealId?: string;
  editableInfo?: EditableInfo;
  /** The last quick swap, which the member can undo. */
  quickSwapInfo?: { lastServingQuickSwapped: IngredientServing; lastQuickSwapId: string };
}

/** A food of the catalogue, found by its barcode. */
interface CatalogueFood {
  id: string;
  name: string;
  photos?: Photo[];
  serving_sizes?: { name: string; amount?: number | null }[];
}

interface ServingQuantity {
  servingId: string;
  quantity?: number;
  servingSize?: ServingSize;
  unit?: Unit;
}

const startMeal = (
  id: string | undefined,
  mealType: MealType,
  dish: Pick<MealInConfirmationDish, 'photos' | 'servings' | 'photo_logging_photo_id'>,
  startAt = new Date().toISOString(),
): MealInConfirmation => ({
  id: id ?? uuid(),
  dishes: [{ id: uuid(), name: '', ...dish }],
  photo: null,
  start_at: startAt,
  start_at_tz: getTimeZone(),
  meal_type: mealType,
});

function servingOfFood({ id, name, photos, serving_sizes }: CatalogueFood): IngredientServing {
  const food = { id, name, photos };
  const size = serving_sizes?.[0];
  if (!size) return { id: uuid(), food, eaten: '1', quantity: '100', unit: Unit.grams };
  const serving_size = {
    id: uuid(),
    name: size.name,
    unit: Unit.grams,
    amount: String(size.amount ?? 1),
  };
  return { id: uuid(), food, eaten: '1', quantity: '1', serving_size };
}

/**
 * Returns the amount in grams, to compare it with another amount of the same food. Volumes count as water.
 */
function weigh({ quantity, unit, serving_size: size }: IngredientServing): number {
  const grams = size ? readNumber(size.amount) * GRAMS_IN[size.unit] : GRAMS_IN[unit ?? Unit.grams];
  return readNumber(quantity) * grams;
}

const isInVolume = ({ unit, serving_size: size }: IngredientServing) => !size && !!unit && !isWeight(unit);

const dishOf = ({ meal }: CoreLoopMealLoggingState) => meal?.dishes?.[0];

/**
 * Replaces a serving and returns the old one. A dish with a single food is named after the new food. So is
 * the meal, if it had the name of the old food.
 */
function replaceServing(
  state: CoreLoopMealLoggingState,
  servingId: string | undefined,
  serving: IngredientServing,
): IngredientServing | undefined {
  const dish = dishOf(state);
  const place = dish?.servings.findIndex(({ id }) => id === servingId) ?? -1;
  if (!dish || place < 0) return undefined;
  const [replaced] = dish.servings.splice(place, 1, serving);
  if (state.meal?.name && state.meal.name === replaced?.food.name) state.meal.name = serving.food.name;
  if (dish.servings.length === 1 && serving.food.name) dish.name = serving.food.name;
  return replaced;
}

function removeUnmatched(state: CoreLoopMealLoggingState, servingId: string) {
  const dish = dishOf(state);
  if (!dish) return;
  dish.unmatched_servings = dish.unmatched_servings?.filter(({ id }) => id !== servingId);
}

function giveUp(state: CoreLoopMealLoggingState) {
  if (state.capturedMealId && state.meal?.id === state.capturedMealId) delete state.meal;
  delete state.capturedMealId;
}

const initialState: CoreLoopMealLoggingState = {};

/** The meal that is being recognised or confirmed. There is only one at a time. */
export const coreLoopMealLoggingSlice = createSlice({
  name: 'coreLoopMealLogging',
  initialState,
  reducers: {
    /** Starts a capture and cancels an earlier one. */
    startCapture: {
      prepare: () => ({ payload: uuid() }),
      reducer(state, { payload }: PayloadAction<string>) {
        giveUp(state);
        state.capturedMealId = payload;
      },
    },
    giveUpCapture: giveUp,
    initMealFromPartialDish(
      state,
      { payload }: PayloadAction<{ photoId: string; photoUrl: string; mealType: MealType; startAt?: string }>,
    ) {
      const { photoId, photoUrl, mealType, startAt } = payload;
      const photos = [{ id: photoId, url: photoUrl }];
      const dish = { photos, servings: [], photo_logging_photo_id: photoId };
      state.meal = startMeal(state.capturedMealId, mealType, dish, startAt);
    },
    createMealFromBarcodeResponse(
      state,
      { payload: { food, mealType } }: PayloadAction<{ food: CatalogueFood; mealType: MealType }>,
    ) {
      const photos = (food.photos ?? []).slice(0, 1).map(({ id, url }) => ({ id, url }));
      const dish = { photos, servings: [servingOfFood(food)] };
      state.meal = { ...startMeal(state.capturedMealId, mealType, dish), name: food.name };
      delete state.capturedMealId;
    },
    addPhotoLoggingSuggestionId(state, { payload }: PayloadAction<string | undefined>) {
      const dish = dishOf(state);
      if (dish) dish.photo_logging_suggestion_id = payload;
    },
    addServing(state, { payload }: PayloadAction<{ serving: IngredientServing }>) {
      dishOf(state)?.servings.push(payload.serving);
    },
    addServings(state, { payload }: PayloadAction<{ servings?: IngredientServing[] }>) {
      dishOf(state)?.servings.push(...(payload.servings ?? []));
    },
    addUnmatchedServings(state, { payload }: PayloadAction<{ servings?: TextServing[] }>) {
      const dish = dishOf(state);
      if (dish && payload.servings) (dish.unmatched_servings ??= []).push(...payload.servings);
    },
    removeServing(state, { payload }: PayloadAction<{ servingId: string }>) {
      const dish = dishOf(state);
      if (dish) dish.servings = dish.servings.filter(({ id }) => id !== payload.servingId);
    },
    removeUnmatchedServing(state, { payload }: PayloadAction<{ servingId: string }>) {
      removeUnmatched(state, payload.servingId);
    },
    updateServingQuantity(state, { payload }: PayloadAction<ServingQuantity>) {
      const serving = dishOf(state)?.servings.find(({ id }) => id === payload.servingId);
      if (!serving) return;
      const before = weigh(serving);
      const wasInVolume = isInVolume(serving);
      if (payload.quantity !== undefined) serving.quantity = String(payload.quantity);
      serving.serving_size = payload.servingSize;
      serving.unit = payload.servingSize ? undefined : (payload.unit ?? serving.unit);
      // A volume can't be converted to grams here, because foods differ. The quick swaps get the same amount
      // and unit.
      if (wasInVolume || isInVolume(serving)) {
        const { quantity, serving_size, unit } = serving;
        for (const swap of serving.quickSwaps ?? []) Object.assign(swap, { quantity, serving_size, unit });
        return;
      }
      // Changes the quick swaps by the same factor. For example, halving the serving also halves each quick
      // swap.
      const share = weigh(serving) / before;
      if (!(share > 0 && share < Infinity)) return;
      for (const swap of serving.quickSwaps ?? []) swap.quantity = String(readNumber(swap.quantity) * share);
    },
    startDishModify(state, { payload }: PayloadAction<EditableInfo>) {
      state.editableInfo = payload;
    },
    startServingSwap(state, { payload }: PayloadAction<{ servingId: string; foodId: string }>) {
      state.editableInfo = {
        action: EditableAction.Replace,
        type: EditableType.Serving,
        swapServingId: payload.servingId,
        swapFoodId: payload.foodId,
      };
    },
    startUnmatchedServingSwap(state, { payload }: PayloadAction<{ servingId: string }>) {
      state.editableInfo = {
        action: EditableAction.Replace,
        type: EditableType.UnmatchedServing,
        swapUnmatchedServingId: payload.servingId,
      };
    },
    swapServing(state, { payload }: PayloadAction<{ serving: IngredientServing }>) {
      replaceServing(state, state.editableInfo?.swapServingId, payload.serving);
      delete state.editableInfo;
    },
    quickSwapServing(state, { payload: { quickSwap } }: PayloadAction<{ quickSwap: IngredientServing }>) {
      const replaced = replaceServing(state, state.editableInfo?.swapServingId, quickSwap);
      if (replaced) {
        state.quickSwapInfo = { lastServingQuickSwapped: replaced, lastQuickSwapId: quickSwap.id };
      }
      delete state.editableInfo;
    },
    undoQuickSwapServing(state) {
      const swap = state.quickSwapInfo;
      if (swap) replaceServing(state, swap.lastQuickSwapId, swap.lastServingQuickSwapped);
      delete state.quickSwapInfo;
    },
    swapUnmatchedServing(state, { payload }: PayloadAction<{ serving: IngredientServing }>) {
      const replacedId = state.editableInfo?.swapUnmatchedServingId;
      if (replacedId) {
        removeUnmatched(state, replacedId);
        dishOf(state)?.servings.push(payload.serving);
      }
      delete state.editableInfo;
    },
    updateMealName(state, { payload }: PayloadAction<string>) {
      state.meal = { ...state.meal, name: payload };
      delete state.capturedMealId;
    },
    resetPhotographedMeal(state) {
      delete state.meal;
      delete state.editableInfo;
    },
    resetEditableInfo(state) {
      delete state.editableInfo;
    },
  },
});

export const {
  startCapture,
  giveUpCapture,
  initMealFromPartialDish,
  createMealFromBarcodeResponse,
  addPhotoLoggingSuggestionId,
  addServing,
  addServings,
  addUnmatchedServings,
  removeServing,
  removeUnmatchedServing,
  updateServingQuantity,
  startDishModify,
  startServingSwap,
  startUnmatchedServingSwap,
  swapServing,
  quickSwapServing,
  undoQuickSwapServing,
  swapUnmatchedServing,
  updateMealName,
  resetPhotographedMeal,
  resetEditableInfo,
} = coreLoopMealLoggingSlice.actions;

interface Holder {
  coreLoopMealLogging: CoreLoopMealLoggingState;
}

/** Returns the meal in edit of the free edition. In Classic, see `selectMealLoggingDishes`. */
export const selectMealLoggingMeal = (state: Holder) => state.coreLoopMealLogging.meal;
/** Returns the id of the meal that the member is capturing or confirming now. */
export const selectCurrentMealId = ({ coreLoopMealLogging: { capturedMealId, meal } }: Holder) =>
  capturedMealId ?? meal?.id;
export const selectMealLoggingMealName = (state: Holder) => state.coreLoopMealLogging.meal?.name;
export const selectEditableInfo = (state: Holder) => state.coreLoopMealLogging.editableInfo;

export const selectMealloggingServingById = createSelector(
  [(state: Holder) => selectMealLoggingMeal(state)?.dishes, (_state: Holder, servingId: string) => servingId],
  (dishes, servingId) => dishes?.flatMap(({ servings }) => servings).find(({ id }) => id === servingId),
);
