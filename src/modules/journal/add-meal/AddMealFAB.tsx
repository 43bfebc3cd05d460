import { useCallback } from 'react';

import { FAB } from '~/shared/diary/FAB';
import { useFindFastEnd } from '~/shared/diary/use-find-fast-end';
import { useOpenLoggingIntroduction } from '~/shared/diary/use-open-logging-introduction';
import { setFastingWarningModalTime } from '~/store/slices/journal';
import { useAppDispatch } from '~/store/store';

import { startMealOnViewedDay } from './start-meal';

interface Props {
  date: Date;
  extraMarginBottom: number;
}

/**
 * The button that adds a meal. During a fast, it shows a warning first. Members who are new to meal logging
 * get an introduction.
 */
export function AddMealFAB({ date, extraMarginBottom }: Props) {
  const dispatch = useAppDispatch();
  const findFastEnd = useFindFastEnd(date);
  const openIntroduction = useOpenLoggingIntroduction();

  const addMeal = useCallback(
    (time: Date) => {
      const fastEnd = findFastEnd(time);
      if (fastEnd) dispatch(setFastingWarningModalTime(fastEnd.toISOString()));
      else if (!openIntroduction()) dispatch(startMealOnViewedDay());
    },
    [dispatch, findFastEnd, openIntroduction],
  );
  return <FAB onPress={addMeal} extraMarginBottom={extraMarginBottom} />;
}
