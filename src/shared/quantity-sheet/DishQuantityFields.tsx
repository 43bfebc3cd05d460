import { DSColors, DSGrid, DSRow, DSTypography } from 'design-system';
import { bareInput } from 'design-system/blocks/inputs/bare-input';
import { useScaledTextStyle } from 'design-system/base/font-scale';
import { useEffect, useEffectEvent, useRef } from 'react';
import { StyleSheet, TextInput, View } from 'react-native';

import type { MeasurementOption, MeasurementParams } from '~/domain/meal/measurement';
import {
  onEditableMeasurementParamUpdate,
  type ConfirmableQuantityModalState,
} from '~/store/slices/confirmable-quantity-modal';
import { useAppDispatch } from '~/store/store';
import '~/translations/en/meal-logging';
import { t } from '~/translations/i18n';

import { getDefaultMeasurementParams } from './default-measurement';
import { MeasurementOptionChips } from './MeasurementOptionChips';
import { useQuantityText } from './use-quantity-text';

interface Props {
  measurementOptions: readonly MeasurementOption[];
  item: ConfirmableQuantityModalState;
}

/** How much of the item there is, and in what it is measured. */
export function DishQuantityFields({ measurementOptions, item }: Props) {
  const dispatch = useAppDispatch();
  const { measurementParams: params } = item;

  const begin = useEffectEvent(() => {
    const defaults = getDefaultMeasurementParams({ measurementOptions, ...item });
    if (defaults) dispatch(onEditableMeasurementParamUpdate(defaults));
  });
  // Only once: what comes later must not take the place of what was typed.
  useEffect(() => begin(), []);

  if (!params) return null;
  const change = (changes: Partial<MeasurementParams>) =>
    dispatch(onEditableMeasurementParamUpdate({ ...params, ...changes }));
  return (
    <DSRow style={styles.fields}>
      <QuantityField quantity={params.quantity} onChange={(quantity) => change({ quantity })} />
      <View style={styles.options}>
        <MeasurementOptionChips
          options={measurementOptions}
          chosenOption={params.option}
          unselectedColor="surfaceTertiary"
          reach={DSGrid[16]}
          onChoose={(option) => change({ option })}
        />
      </View>
    </DSRow>
  );
}

interface QuantityFieldProps {
  quantity: number | undefined;
  onChange: (quantity: number | undefined) => void;
}

function QuantityField({ quantity, onChange }: QuantityFieldProps) {
  const input = useRef<TextInput>(null);
  const textStyle = useScaledTextStyle(styles.text, { maxFontSizeMultiplier: 1.5 });
  const fieldProps = useQuantityText(quantity, onChange);

  useEffect(() => {
    const timer = setTimeout(() => input.current?.focus());
    return () => clearTimeout(timer);
  }, []);

  return (
    <TextInput
      {...fieldProps}
      ref={input}
      accessibilityLabel={t('journal-meal-item-quantity-modal.select-label')}
      style={[bareInput, styles.input, textStyle]}
    />
  );
}

const styles = StyleSheet.create({
  fields: { alignItems: 'center', gap: DSGrid[16] },
  input: {
    borderBottomWidth: 1,
    borderColor: DSColors.borderTertiary,
    minHeight: 44,
    textAlign: 'center',
    width: DSGrid[80],
  },
  options: { flex: 1 },
  text: { ...DSTypography.p1Regular, color: DSColors.textPrimary },
});
