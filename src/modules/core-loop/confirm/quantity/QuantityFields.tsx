import { DSGrid } from 'design-system';
import { useEffect, useEffectEvent } from 'react';
import { StyleSheet, View } from 'react-native';

import type { MeasurementOption } from '~/domain/meal/measurement';
import { MeasurementOptionChips } from '~/shared/quantity-sheet/MeasurementOptionChips';
import { selectMealloggingServingById } from '~/store/slices/core-loop-meal-logging';
import { selectMeasurementParams, setMeasurementParams } from '~/store/slices/food-in-edit-quantity';
import { useAppDispatch, useAppSelector } from '~/store/store';

import { getDefaultMeasurementParams } from './default-measurement-params';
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
        options={measurementOptions}
        chosenOption={params.option}
        reach={DSGrid[16]}
        onChoose={(option) => dispatch(setMeasurementParams({ ...params, option }))}
      />
    </View>
  );
}

const styles = StyleSheet.create({ fields: { gap: DSGrid[16] } });
