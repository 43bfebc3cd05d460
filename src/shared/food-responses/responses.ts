import type { FoodResponse, FoodResponses, FoodResponseType } from '~/domain/meal/food-responses';

/** In the order in which they are shown. */
export const foodResponseTypes = ['blood-sugar', 'blood-fat', 'gut-health'] as const;

const fields = {
  'blood-sugar': 'glucose_response',
  'blood-fat': 'fat_response',
  'gut-health': 'microbiome_response',
} as const;

export const responseOf = (
  responses: FoodResponses | undefined,
  type: FoodResponseType,
): FoodResponse | undefined => responses?.[fields[type]] ?? undefined;
