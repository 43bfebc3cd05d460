import { useState } from 'react';
import type { TextInputProps } from 'react-native';

import { calculateQuantityInputMaxLength, QUANTITY_INPUT_ALLOW_DECIMAL_PLACES } from '~/utils/quantity-input';
import { ShortedFloatNumber } from '~/utils/quantities';

/** The number at the start of what was typed; nothing when there is none, or when no amount can be so. */
export function parseQuantityInput(text: string): number | undefined {
  const quantity = ShortedFloatNumber(text.replace(',', '.'), {
    decimalPlaces: QUANTITY_INPUT_ALLOW_DECIMAL_PLACES,
  });
  return Number.isFinite(quantity) && quantity >= 0 ? quantity : undefined;
}

/** For a field that shows what is typed, until the quantity it stands for is written in another way. */
export function useQuantityText(
  quantity: number | undefined,
  onChange: (quantity: number | undefined) => void,
) {
  const [text, setText] = useState(String(quantity ?? ''));
  const [lastQuantity, setLastQuantity] = useState(quantity);
  if (quantity !== lastQuantity) {
    setLastQuantity(quantity);
    if (quantity !== undefined) setText(String(quantity));
  }
  return {
    inputMode: 'decimal',
    maxLength: calculateQuantityInputMaxLength(text),
    onChangeText(typed) {
      setText(typed);
      onChange(parseQuantityInput(typed));
    },
    selectTextOnFocus: true,
    value: text,
  } satisfies TextInputProps;
}
