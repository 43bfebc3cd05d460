import { useDeferredValue } from 'react';
import { shallowEqual } from 'react-redux';

import { selectDayScoreByDate } from '~/store/slices/journal';
import { useAppSelector } from '~/store/store';

/** The scores of days side by side. They come in after whatever moves, so that a strip of days never stops for them. */
export const useDayScores = (days: readonly Date[]): readonly (number | undefined)[] =>
  useDeferredValue(
    useAppSelector((state) => days.map((day) => selectDayScoreByDate(state, day)), shallowEqual),
  );
