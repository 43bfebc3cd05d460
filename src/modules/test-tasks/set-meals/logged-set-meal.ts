import type { PlainMeal } from '~/domain/meal/meal';

const getServing = (meal: PlainMeal | undefined) => meal?.dishes[0]?.servings[0];

/** Returns the barcode of the pack that was eaten. */
export const getBarcode = (meal: PlainMeal | undefined): string | undefined =>
  getServing(meal)?.product?.barcode;

/** Returns the share of the pack that was eaten. 1 means all of it. */
export function getShareEaten(meal: PlainMeal | undefined): number | undefined {
  const eaten = getServing(meal)?.eaten;
  return eaten ? Number(eaten) : undefined;
}
