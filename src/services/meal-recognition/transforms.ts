import type { PlainDish, TextServing } from '~/domain/meal/dish';
import type { Food } from '~/domain/meal/food';
import type { Recipe } from '~/domain/meal/recipe';
import { Serving } from '~/domain/meal/serving';
import { Unit } from '~/domain/meal/unit';
import { withoutNulls } from '~/services/base/without-nulls';
import type { IngredientServing } from '~/store/slices/core-loop-meal-logging';
import { getTimeZone } from '~/utils/time-zone';
import { uuid } from '~/utils/uuid';

import type { RecognisedMeal, RecognisedRecipe, RecognisedServing, StreamedMeal } from './types';

const units = Object.values(Unit);

const readUnit = (text: string | null | undefined): Unit | undefined => units.find((unit) => unit === text);

const readFood = ({ name, brand_name, photos, ...food }: RecognisedServing['food']): Food => ({
  ...food,
  name: name ?? '',
  brand_name: brand_name ?? undefined,
  photos: photos?.map(({ id, url }) => ({ id: id ?? '', url: url ?? '' })),
});

const readServingSize = (size: NonNullable<RecognisedServing['serving_size']>) => ({
  ...size,
  name: size.name ?? '',
  unit: readUnit(size.unit) ?? Unit.grams,
  amount: String(size.amount ?? 0),
  type: size.type ?? undefined,
  photo: { url: size.photo?.url ?? '' },
});

/** Converts a recognised food to a serving. Each call creates a new id. */
const readServing = (serving: RecognisedServing): IngredientServing => ({
  ...serving,
  id: uuid(),
  food: readFood(serving.food),
  quantity: serving.quantity.toString(),
  unit: readUnit(serving.unit),
  serving_size: serving.serving_size ? readServingSize(serving.serving_size) : null,
  eaten: '1.0',
  food_state: null,
  quantity_method: null,
  custom_display_text: serving.custom_display_text ?? undefined,
});

/** Returns the dish in a photo, or `null` if the photo shows none. */
export function transformMealRecognitionResponse(answer: RecognisedMeal | null): PlainDish | null {
  if (!answer) return null;
  const meal = withoutNulls(answer);
  return {
    id: uuid(),
    name: meal.meal_name,
    serves: 1,
    servings: (meal.servings ?? []).map((serving) => new Serving(readServing(serving)).serialize()),
    photos: [],
    photo_logging_suggestion_id: meal.id,
    start_at: new Date().toISOString(),
    start_at_tz: getTimeZone(),
    saved_at: [],
    unmatched_servings: meal.unmatched_servings,
  };
}

interface RecognitionResult {
  servings: IngredientServing[];
  /** Ingredients that matched no food. */
  unmatchedServings: TextServing[];
  photoLoggingSuggestionId?: string;
}

export function transformMealRecognitionResponseV3(answer: StreamedMeal): RecognitionResult {
  const meal = withoutNulls(answer);
  const { id, servings = [], text_servings = [] } = 'recipe' in meal ? meal.recipe : meal;
  const candidates = 'recipe' in meal ? (meal.swap_candidates ?? []) : [];
  return {
    servings: servings.map((serving) => {
      const candidate = candidates.find(({ food_to_swap_id }) => food_to_swap_id === serving.food.id);
      const read = readServing(serving);
      return candidate ? { ...read, quickSwaps: (candidate.food_swaps ?? []).map(readServing) } : read;
    }),
    unmatchedServings: text_servings,
    photoLoggingSuggestionId: id ?? undefined,
  };
}

interface ImportedRecipe extends Recipe {
  created_at: string;
  updated_at: string;
  instructions_steps?: unknown;
}

export function transformRecipeFromPhotoResponse(answer: RecognisedRecipe): ImportedRecipe {
  const { recipe } = withoutNulls(answer);
  const now = new Date().toISOString();
  return {
    id: recipe.id ?? uuid(),
    name: recipe.name ?? '',
    created_at: now,
    updated_at: now,
    number_of_servings: recipe.number_of_servings ?? 1,
    instructions_steps: recipe.instructions_steps,
    servings: (recipe.servings ?? []).map((serving) => ({
      id: serving.id ?? uuid(),
      food: readFood(serving.food),
      quantity: serving.quantity.toString(),
      eaten: serving.eaten?.toString() ?? '1.0',
      unit: readUnit(serving.unit) ?? Unit.grams,
      serving_size: null,
      custom_display_text: serving.custom_display_text ?? undefined,
    })),
    text_servings: recipe.text_servings,
  };
}
