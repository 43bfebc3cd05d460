/** What a quantity sheet starts with. */
export const DEFAULT_MEASUREMENT_QUANTITY = 1;

export const QUANTITY_INPUT_ALLOW_DECIMAL_PLACES = 3;

/** Five digits, and a place more for the point once the amount has reached 10. */
export function calculateQuantityInputMaxLength(text = ''): number {
  const isBelowTen = Number.parseFloat(text) < 10;
  return text.includes('.') && !isBelowTen ? 6 : 5;
}
