import { skipToken } from '@reduxjs/toolkit/query';
import { useSettled } from 'design-system/base/use-settled';
import { useMemo } from 'react';

import { useCalculateMealScoreQuery } from '~/services/monolith/food-scores';
import { servingsAfterApplying } from '~/shared/meal-logging/meal-change';
import { useConfirmableSelector } from '~/store/slices/confirmable-quantity-modal';
import { useMealLoggingState } from '~/store/slices/meal-logging';

import { useValidatedMeasurementParams } from './validated-measurement';

/** Returns the score of the meal, and the score that it would have with the item in the sheet. */
export function useMealScoreAfterChanges({ debounceTime }: { debounceTime: number }) {
  const state = useMealLoggingState();
  const confirmable = useConfirmableSelector();
  const measurement = useValidatedMeasurementParams();

  const servings = useMemo(
    () => (measurement ? servingsAfterApplying(state, { confirmable, measurement }) : []),
    [state, confirmable, measurement],
  );
  const settled = useSettled(servings, debounceTime);
  const hasServings = servings.length > 0 && settled.length > 0;
  const { data, isFetching } = useCalculateMealScoreQuery(hasServings ? settled : skipToken);

  return {
    scoreBeforeChange: state.score,
    scoreAfterChange: hasServings ? data : undefined,
    isFetching,
  };
}
