import { DSGrid, DSBorderRadius, DSColors, DSTypography } from 'design-system';
import { bareInput } from 'design-system/blocks/inputs/bare-input';
import { useScaledTextStyle } from 'design-system/base/font-scale';
import { useEffect, useEffectEvent, useRef } from 'react';
import { StyleSheet, View, TextInput } from 'react-native';

import type { ServingSize } from '~/domain/meal/food';
import type { MeasurementOption, MeasurementParams } from '~/domain/meal/measurement';
import { findMatchingMeasurementOption } from '~/domain/meal/measurement-options';
import type { Unit } from '~/domain/meal/unit';
import { useMealInConfirmation } from '~/shared/in-edit/in-edit';
import { MeasurementOptionChips } from '~/shared/quantity-sheet/MeasurementOptionChips';
import { useQuantityText } from '~/shared/quantity-sheet/use-quantity-text';
import { selectMealloggingServingById } from '~/store/slices/core-loop-meal-logging';
import { selectMeasurementParams, setMeasurementParams } from '~/store/slices/food-in-edit-quantity';
import { useAppSelector } from '~/store/store';
import '~/translations/en/meal-confirmation';
import { t } from '~/translations/i18n';
import { ShortedFloatNumber } from '~/utils/quantities';
import { DEFAULT_MEASUREMENT_QUANTITY, QUANTITY_INPUT_ALLOW_DECIMAL_PLACES } from '~/utils/quantity-input';

const scaling = { maxFontSizeMultiplier: 1.5 };

interface Props {
  measurementOptions: MeasurementOption[];
  servingId: string;
  /** Missing while the amount can't be saved. */
  onSubmit?: () => void;
}

/** Inputs for the quantity of the food, and for its unit or serving size. */
export function QuantityFields({ measurementOptions, servingId, onSubmit }: Props) {
  const { dispatch } = useMealInConfirmation();
  const serving = useAppSelector((state) => selectMealloggingServingById(state, servingId));
  const params = useAppSelector(selectMeasurementParams);

  const startWithServing = useEffectEvent(() => {
    const defaults = getDefaultMeasurementParams({
      measurementOptions,
      servingQuantity: serving?.quantity,
      servingSize: serving?.serving_size,
      servingUnit: serving?.unit,
    });
    if (defaults) dispatch(setMeasurementParams(defaults));
  });
  // Doesn't depend on the serving: if the ingredient is removed, the closing sheet still shows its amount.
  useEffect(() => startWithServing(), [measurementOptions]);

  if (!params) return null;
  return (
    <View style={styles.fields}>
      <QuantityFieldInput params={params} onSubmit={onSubmit} />
      <MeasurementOptionChips
        options={measurementOptions}
        chosenOption={params.option}
        reach={DSGrid[16]}
        onChoose={(option) => dispatch(setMeasurementParams({ ...params, option }))}
      />
    </View>
  );
}

/** The keyboard opens only after the animation of the sheet, or of the pressed option. */
const FOCUS_DELAY_MS = 150;

function QuantityFieldInput({
  params: { option, quantity },
  onSubmit,
}: Pick<Props, 'onSubmit'> & { params: MeasurementParams }) {
  const { dispatch } = useMealInConfirmation();
  const input = useRef<TextInput>(null);
  const fieldProps = useQuantityText(quantity, (newQuantity) =>
    dispatch(setMeasurementParams({ option, quantity: newQuantity })),
  );
  const textStyle = useScaledTextStyle(styles.text, scaling);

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
      {...scaling}
      {...fieldProps}
      // If the amount can't be saved, the sheet stays open, and the return key mustn't take the focus from
      // the input.
      blurOnSubmit={onSubmit !== undefined}
      onSubmitEditing={onSubmit}
      ref={input}
      accessibilityLabel={t('food-quantity-modal.quantity-title')}
      style={[bareInput, styles.input, textStyle]}
    />
  );
}

interface ServingInEdit {
  measurementOptions: readonly MeasurementOption[];
  /** The current amount of the serving. These three fields are missing if the food isn't in the meal yet. */
  servingQuantity?: string;
  servingSize?: ServingSize | null;
  servingUnit?: Unit | null;
}

/** Returns what the quantity sheet shows at first: the serving's own amount, or 1 of the first option. */
export function getDefaultMeasurementParams(serving: ServingInEdit): MeasurementParams | undefined {
  const { measurementOptions: options, servingQuantity = DEFAULT_MEASUREMENT_QUANTITY } = serving;
  const option =
    findMatchingMeasurementOption(options, serving.servingSize, serving.servingUnit) ?? options[0];
  if (!option) return undefined;
  const quantity = ShortedFloatNumber(servingQuantity, {
    decimalPlaces: QUANTITY_INPUT_ALLOW_DECIMAL_PLACES,
  });
  return { option, quantity };
}

const styles = StyleSheet.create({
  fields: { gap: DSGrid[16] },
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
