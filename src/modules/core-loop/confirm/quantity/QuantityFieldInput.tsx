import { DSBorderRadius, DSColors, DSGrid, DSTypography } from 'design-system';
import { bareInput } from 'design-system/blocks/inputs/bare-input';
import { useScaledTextStyle } from 'design-system/blocks/text/font-scale';
import { useEffect, useRef, useState } from 'react';
import { StyleSheet, TextInput } from 'react-native';

import type { MeasurementParams } from '~/domain/meal/measurement';
import { setMeasurementParams } from '~/store/slices/food-in-edit-quantity';
import { useAppDispatch } from '~/store/store';
import { t } from '~/translations/i18n';
import { calculateQuantityInputMaxLength, QUANTITY_INPUT_ALLOW_DECIMAL_PLACES } from '~/utils/quantity-input';

import { parseQuantityInput } from './parse-quantity-input';

/** Lets the sheet, or the press on an option, come to rest before the keyboard rises. */
const FOCUS_DELAY_MS = 150;

/** Shows what is typed, until the quantity it stands for is written in another way. */
function useQuantityText(quantity: number | undefined) {
  const [text, setText] = useState(String(quantity ?? ''));
  const [lastQuantity, setLastQuantity] = useState(quantity);
  if (quantity !== lastQuantity) {
    setLastQuantity(quantity);
    if (quantity !== undefined) setText(String(quantity));
  }
  return [text, setText] as const;
}

export function QuantityFieldInput({ params: { option, quantity } }: { params: MeasurementParams }) {
  const dispatch = useAppDispatch();
  const input = useRef<TextInput>(null);
  const [text, setText] = useQuantityText(quantity);
  const textStyle = useScaledTextStyle(styles.text, { maxFontSizeMultiplier: 1.5 });

  useEffect(() => {
    const field = input.current;
    const timer = setTimeout(() => field?.focus(), FOCUS_DELAY_MS);
    return () => {
      clearTimeout(timer);
      field?.blur();
    };
  }, [option]);

  const changeText = (typed: string) => {
    setText(typed);
    const newQuantity = parseQuantityInput(typed, QUANTITY_INPUT_ALLOW_DECIMAL_PLACES);
    dispatch(setMeasurementParams({ option, quantity: newQuantity }));
  };

  return (
    <TextInput
      ref={input}
      accessibilityLabel={t('food-quantity-modal.quantity-title')}
      inputMode="decimal"
      maxLength={calculateQuantityInputMaxLength(text)}
      onChangeText={changeText}
      selectTextOnFocus
      style={[bareInput, styles.input, textStyle]}
      value={text}
    />
  );
}

const styles = StyleSheet.create({
  input: {
    backgroundColor: DSColors.surfaceQuinary,
    borderRadius: DSBorderRadius[12],
    minHeight: DSGrid[64],
    paddingHorizontal: DSGrid[16],
    textAlign: 'center',
    width: '100%',
  },
  text: { ...DSTypography.lotaH3Regular, color: DSColors.textPrimary },
});
