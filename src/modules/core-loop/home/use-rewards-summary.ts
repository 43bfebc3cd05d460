import { isToday } from 'date-fns';
import { useEffect } from 'react';

import { useAppStateEffect } from '~/platform/app-state/use-app-state-effect';
import { useGetRewardsSummaryQuery } from '~/services/rewards/endpoints';
import type { RewardsSummary, UnlockedItem } from '~/services/rewards/types';
import { getUserCountryRegion } from '~/translations/locale';
import { getLocalDateFromDate } from '~/utils/dates';
import { getTimeZone } from '~/utils/time-zone';
import { useToday } from '~/utils/use-today';

import { getCurrentWeek } from '../plants/weeks';

/** In seconds. Long enough to reuse the response that the splash screen has requested. */
const FRESH_FOR_S = 10;

const noItems: UnlockedItem[] = [];

/**
 * Removes daily data from the summary of an earlier day, and weekly data from that of an earlier week. The
 * rest stays, such as the level and the balances.
 */
function withoutPastDay(summary: RewardsSummary, answeredAt: Date): RewardsSummary {
  if (isToday(answeredAt)) return summary;
  const isOfThisWeek = getLocalDateFromDate(answeredAt) >= getCurrentWeek(getUserCountryRegion()).from;
  return {
    ...summary,
    greetingText: undefined,
    avatarMetadata: undefined,
    unlockedItems: noItems,
    totalMealsToday: 0,
    totalPlantsThisWeek: isOfThisWeek ? summary.totalPlantsThisWeek : 0,
  };
}

/**
 * Returns the latest summary of the member's progress. Reloads it when the screen opens, when the app returns
 * to the foreground and when a new day begins.
 */
export function useRewardsSummary() {
  const { data, error, fulfilledTimeStamp, refetch } = useGetRewardsSummaryQuery(
    { timeZone: getTimeZone() },
    { refetchOnMountOrArgChange: FRESH_FOR_S },
  );
  useAppStateEffect({ onForeground: refetch });
  const today = useToday();
  const isOfPastDay = fulfilledTimeStamp !== undefined && fulfilledTimeStamp < today.getTime();
  useEffect(() => {
    if (isOfPastDay) refetch();
  }, [isOfPastDay, refetch]);
  return {
    summary: data && withoutPastDay(data, new Date(fulfilledTimeStamp ?? 0)),
    /** True if the last request failed, until another one succeeds. */
    isOutOfDate: error !== undefined,
    refetch,
  };
}
