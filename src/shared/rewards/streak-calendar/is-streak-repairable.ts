import { subDays } from 'date-fns';

import { useGetRewardsSummaryQuery } from '~/services/rewards/endpoints';
import { UnlockedItemType, type UnlockedItem } from '~/services/rewards/types';
import { getLocalDateFromDate } from '~/utils/dates';
import { getTimeZone } from '~/utils/time-zone';

/**
 * Whether the member can repair yesterday's gap in the streak. An offer for an earlier day is out of date.
 */
export function isStreakRepairable(unlockedItems: readonly UnlockedItem[]): boolean {
  const repair = unlockedItems.find(({ type }) => type === UnlockedItemType.STREAK_REPAIR_AVAILABLE);
  if (!repair || !('repairableDate' in repair)) return false;
  return repair.repairableDate === getLocalDateFromDate(subDays(new Date(), 1));
}

/** False until the member's rewards are known. */
export function useIsStreakRepairable(): boolean {
  const { data } = useGetRewardsSummaryQuery({ timeZone: getTimeZone() });
  return isStreakRepairable(data?.unlockedItems ?? []);
}
