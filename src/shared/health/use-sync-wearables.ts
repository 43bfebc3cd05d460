import { isSameDay, subDays } from 'date-fns';
import { useEffect, useRef } from 'react';

import { useGetLatestWearableRecordDateQuery } from '~/services/wearables/endpoints';
import { selectLastSyncedWearableDataDate } from '~/store/slices/core-loop';
import { useAppDispatch, useAppSelector } from '~/store/store';
import { newDateWithArgs } from '~/utils/dates';

import { syncWearables } from './sync-wearables';
import { useHealthPermissions } from './use-health-permissions';

function isYesterday(date: string | null | undefined): boolean {
  if (!date) return false;
  try {
    return isSameDay(newDateWithArgs(date), subDays(new Date(), 1));
  } catch {
    // A date that can't be read tells of no sync.
    return false;
  }
}

/** Sends yesterday's health data once a day. A failure is tried again at the next start, at the latest. */
export function useSyncWearables(skip: boolean) {
  const dispatch = useAppDispatch();
  const lastSynced = useAppSelector(selectLastSyncedWearableDataDate);
  const latest = useGetLatestWearableRecordDateQuery(undefined, { skip });
  const { hasSleepPermission, hasStepCountPermission } = useHealthPermissions();
  const isSyncing = useRef(false);

  const isDue = !skip && !latest.isLoading && !isYesterday(lastSynced) && !isYesterday(latest.data);
  useEffect(() => {
    if (!isDue || isSyncing.current) return;
    isSyncing.current = true;
    const finish = () => {
      isSyncing.current = false;
    };
    dispatch(syncWearables()).then(finish, finish);
  }, [dispatch, isDue, hasSleepPermission, hasStepCountPermission]);
}
