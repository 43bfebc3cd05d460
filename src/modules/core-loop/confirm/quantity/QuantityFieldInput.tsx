import { DSBorderRadius, DSColors, DSGrid, DSTypography } from 'design-system';
import { bareInput } from 'design-system/blocks/inputs/bare-input';
import { useScaledTextStyle } from 'design-system/blocks/text/font-scale';
import { useEffect, useRef } from 'react';
import { StyleSheet, TextInput } from 'react-native';

import type { MeasurementParams } from '~/domain/meal/measurement';
import { useQuantityText } from '~/shared/quantity-sheet/use-quantity-text';
import { setMeasurementParams } from '~/store/slices/food-in-edit-quantity';
import { useAppDispatch } from '~/store/store';
import { t } from '~/translations/i18n';

/** Lets the sheet, or the press on an option, come to rest before the keyboard rises. */
const FOCUS_DELAY_MS = 150;

export function QuantityFieldInput({ params: { option, quantity } }: { params: MeasurementParams }) {
  const dispatch = useAppDispatch();
  const input = useRef<TextInput>(null);
  const fieldProps = useQuantityText(quantity, (newQuantity) =>
    dispatch(setMeasurementParams({ option, quantity: newQuantity })),
  );
  const textStyle = useScaledTextStyle(styles.text, { maxFontSizeMultiplier: 1.5 });

  useEffect(() => {
    const field = input.current;
    const timer = setTimeout(() => field?.focus(), FOCUS_DELAY_MS);
    return () => {
      clearTimeout(timer);
      field?.blur();
    };
  }, [option]);

  return (
    <TextInput
      {...fieldProps}
      ref={input}
      accessibilityLabel={t('food-quantity-modal.quantity-title')}
      style={[bareInput, styles.input, textStyle]}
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
