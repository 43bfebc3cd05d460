import { useState } from 'react';
import type { TextInputProps } from 'react-native';

import { calculateQuantityInputMaxLength, QUANTITY_INPUT_ALLOW_DECIMAL_PLACES } from '~/utils/quantity-input';
import { ShortedFloatNumber } from '~/utils/quantities';

/** The number at the start of what was typed; nothing when there is none, or when no amount can be so. */
export function parseQuantityInput(text: string): number | undefined {
  // "1/2" is no 1.
  if (text.includes('/')) return undefined;
  const quantity = ShortedFloatNumber(text.replace(',', '.'), {
    decimalPlaces: QUANTITY_INPUT_ALLOW_DECIMAL_PLACES,
  });
  return Number.isFinite(quantity) && quantity >= 0 ? quantity : undefined;
}

/** For a field that shows what was typed, with a point for the comma, for as long as that stands for the quantity. */
export function useQuantityText(
  quantity: number | undefined,
  onChange: (quantity: number | undefined) => void,
) {
  const [typed, setTyped] = useState('');
  // "1." is on its way to "1.2": written as "1" it would become "12".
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
