import { DSGrid } from 'design-system';
import { useEffect, useEffectEvent } from 'react';
import { StyleSheet, View } from 'react-native';

import type { MeasurementOption } from '~/domain/meal/measurement';
import { selectMealloggingServingById } from '~/store/slices/core-loop-meal-logging';
import { selectMeasurementParams, setMeasurementParams } from '~/store/slices/food-in-edit-quantity';
import { useAppDispatch, useAppSelector } from '~/store/store';

import { getDefaultMeasurementParams } from './default-measurement-params';
import { MeasurementOptionChips } from './MeasurementOptionChips';
import { QuantityFieldInput } from './QuantityFieldInput';

interface Props {
  measurementOptions: MeasurementOption[];
  servingId: string;
}

/** How much of the food there is, and in what it is measured. */
export function QuantityFields({ measurementOptions, servingId }: Props) {
  const dispatch = useAppDispatch();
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
  // Only once: an ingredient that is removed keeps its amount in the sheet that closes.
  useEffect(() => startWithServing(), [measurementOptions]);

  if (!params) return null;
  return (
    <View style={styles.fields}>
      <QuantityFieldInput params={params} />
      <MeasurementOptionChips
        options={withoutSameNames(measurementOptions)}
        chosenOption={params.option}
        onChoose={(option) => dispatch(setMeasurementParams({ ...params, option }))}
      />
    </View>
  );
}

/** Of two options that read the same, the first one counts. */
const withoutSameNames = (options: readonly MeasurementOption[]) =>
  options.filter(
    ({ displayName }, index) => options.findIndex((other) => other.displayName === displayName) === index,
  );

const styles = StyleSheet.create({ fields: { gap: DSGrid[16] } });
