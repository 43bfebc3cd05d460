import { DSColors, DSGrid, DSRow, DSTypography } from 'design-system';
import { bareInput } from 'design-system/blocks/inputs/bare-input';
import { useScaledTextStyle } from 'design-system/base/font-scale';
import { useEffect, useEffectEvent } from 'react';
import { StyleSheet, TextInput, View } from 'react-native';
import { useStore } from 'react-redux';

import type { MeasurementOption, MeasurementParams } from '~/domain/meal/measurement';
import { useFirstFocus } from '~/platform/keyboard/use-first-focus';
import type { RootState } from '~/store/root-reducer';
import { onEditableMeasurementParamUpdate } from '~/store/slices/confirmable-quantity-modal';
import { useAppDispatch, type AppThunk } from '~/store/store';
import '~/translations/en/meal-logging';
import { t } from '~/translations/i18n';

import { getDefaultMeasurementParams } from './default-measurement';
import { MeasurementOptionChips } from './MeasurementOptionChips';
import { useItemInSheet } from './use-item-in-sheet';
import { useQuantityText } from './use-quantity-text';

const scaling = { maxFontSizeMultiplier: 1.5 };

interface Props {
  measurementOptions: readonly MeasurementOption[];
}

/** Asks for the amount of the item, and for its unit. */
export function DishQuantityFields({ measurementOptions }: Props) {
  const { dispatch, getState } = useStore<RootState>();
  const hasBegun = useItemInSheet((item) => item.measurementParams !== undefined);

  const begin = useEffectEvent(() => {
    const item = getState().confirmableQuantityModal;
    const defaults = getDefaultMeasurementParams({ measurementOptions, ...item });
    if (defaults) dispatch(onEditableMeasurementParamUpdate(defaults));
  });
  // Sets the default amount only once. Later options must not overwrite what the member has typed.
  useEffect(() => begin(), []);

  if (!hasBegun) return null;
  return (
    <DSRow style={styles.fields}>
      <QuantityField />
      <View style={styles.options}>
        <Options measurementOptions={measurementOptions} />
      </View>
    </DSRow>
  );
}

const changeMeasurement =
  (changes: Partial<MeasurementParams>): AppThunk =>
  (dispatch, getState) => {
    const { measurementParams: params } = getState().confirmableQuantityModal;
    if (params) dispatch(onEditableMeasurementParamUpdate({ ...params, ...changes }));
  };

function QuantityField() {
  const dispatch = useAppDispatch();
  const quantity = useItemInSheet((item) => item.measurementParams?.quantity);
  const input = useFirstFocus();
  const textStyle = useScaledTextStyle(styles.text, scaling);
  const fieldProps = useQuantityText(quantity, (typed) => dispatch(changeMeasurement({ quantity: typed })));

  return (
    <TextInput
      {...scaling}
      {...fieldProps}
      ref={input}
      accessibilityLabel={t('journal-meal-item-quantity-modal.select-label')}
      style={[bareInput, styles.input, textStyle]}
    />
  );
}

function Options({ measurementOptions }: Props) {
  const dispatch = useAppDispatch();
  const chosenOption = useItemInSheet((item) => item.measurementParams?.option);
  return chosenOption ? (
    <MeasurementOptionChips
      options={measurementOptions}
      chosenOption={chosenOption}
      unselectedColor="surfaceTertiary"
      reach={DSGrid[16]}
      onChoose={(option) => dispatch(changeMeasurement({ option }))}
    />
  ) : null;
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
