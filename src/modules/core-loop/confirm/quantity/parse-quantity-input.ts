import { ShortedFloatNumber } from '~/utils/quantities';

/** The number at the start of what was typed; nothing when there is none, or when no amount can be so. */
export function parseQuantityInput(text: string, decimalPlaces: number): number | undefined {
  const quantity = ShortedFloatNumber(text.replace(',', '.'), { decimalPlaces });
  return Number.isFinite(quantity) && quantity >= 0 ? quantity : undefined;
}
