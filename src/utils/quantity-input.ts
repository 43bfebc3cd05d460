/** Quantity with which a quantity sheet opens if no other amount is known. */
export const DEFAULT_MEASUREMENT_QUANTITY = 1;

export const QUANTITY_INPUT_ALLOW_DECIMAL_PLACES = 3;

/** Returns 5, or 6 for decimals from 10 upwards, such as "12.345". */
export function calculateQuantityInputMaxLength(text = ''): number {
  const isBelowTen = Number.parseFloat(text) < 10;
  return text.includes('.') && !isBelowTen ? 6 : 5;
}
