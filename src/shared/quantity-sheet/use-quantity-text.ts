import { useState } from 'react';
import type { TextInputProps } from 'react-native';

import { calculateQuantityInputMaxLength, QUANTITY_INPUT_ALLOW_DECIMAL_PLACES } from '~/utils/quantity-input';
import { ShortedFloatNumber } from '~/utils/quantities';

/**
 * Returns the number at the start of the text: "1,5" gives 1.5. Returns `undefined` if there is none, or if
 * it can't be an amount.
 */
export function parseQuantityInput(text: string): number | undefined {
  // Without this, "1/2" would give 1.
  if (text.includes('/')) return undefined;
  const quantity = ShortedFloatNumber(text.replace(',', '.'), {
    decimalPlaces: QUANTITY_INPUT_ALLOW_DECIMAL_PLACES,
  });
  return Number.isFinite(quantity) && quantity >= 0 ? quantity : undefined;
}

/**
 * Returns the props of a field for a quantity. The field shows what the member typed, with a point instead of
 * a comma, as long as this matches `quantity`.
 */
export function useQuantityText(
  quantity: number | undefined,
  onChange: (quantity: number | undefined) => void,
) {
  const [typed, setTyped] = useState('');
  // Keeps the "1." of a member who is typing "1.2". With "1" in its place, the result would be "12".
  const isAsTyped = quantity === undefined || parseQuantityInput(typed) === quantity;
  const text = isAsTyped ? typed : String(quantity);
  return {
    inputMode: 'decimal',
    maxLength: calculateQuantityInputMaxLength(text),
    onChangeText(newText) {
      setTyped(newText.replace(',', '.'));
      onChange(parseQuantityInput(newText));
    },
    selectTextOnFocus: true,
    value: text,
  } satisfies TextInputProps;
}
