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

/** Long enough for an answer that the splash has asked for. */
const FRESH_FOR_S = 10;

const noItems: UnlockedItem[] = [];

/** What an answer still says on a later day: what was reached stays, what belonged to the day is over. */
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

/** The member's progress as it was last heard of, and asked for again whenever the screen opens, the app comes back or a day begins. */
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
    /** The last request failed; it still counts as such while the next one is under way. */
    isOutOfDate: error !== undefined,
    refetch,
  };
}
