import { useDeferredValue } from 'react';
import { shallowEqual } from 'react-redux';

import { selectDayScoreByDate } from '~/store/slices/journal';
import { useAppSelector } from '~/store/store';

/**
 * Returns the scores of these days. They are deferred, so that a moving strip of days never stops for them.
 */
export const useDayScores = (days: readonly Date[]): readonly (number | undefined)[] =>
  useDeferredValue(
    useAppSelector((state) => days.map((day) => selectDayScoreByDate(state, day)), shallowEqual),
  );
