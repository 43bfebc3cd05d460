import { useFocusEffect } from '@react-navigation/native';
import { useCallback, useState } from 'react';

import { afterInteractions } from '~/platform/deferred-work';
import { setUserHasViewedOnboardingTooltip } from '~/store/slices/journal';
import { useAppDispatch, useAppSelector } from '~/store/store';

import { useTypicalDietDays } from './use-typical-diet-days';

/**
 * Returns whether to show the tooltip for the button that adds a meal, and a function that closes it. The
 * tooltip appears on the days on which members log their usual diet, until they close it.
 */
export function useOnboardingTooltip() {
  const dispatch = useAppDispatch();
  const hasSeenIt = useAppSelector((state) => state.journal.userHasViewedOnboardingTooltip);
  const daysLeft = useTypicalDietDays();
  const isDue = !hasSeenIt && daysLeft > 0;
  const [isScreenAtRest, setIsScreenAtRest] = useState(false);

  useFocusEffect(
    useCallback(() => {
      const cancel = afterInteractions(() => setIsScreenAtRest(true));
      return () => {
        cancel();
        setIsScreenAtRest(false);
      };
    }, []),
  );
  return {
    isShown: isDue && isScreenAtRest,
    close: () => void dispatch(setUserHasViewedOnboardingTooltip()),
  };
}
