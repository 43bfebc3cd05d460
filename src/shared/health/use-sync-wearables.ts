import { isSameDay, subDays } from 'date-fns';
import { useEffect, useRef, useState } from 'react';

import { useAppStateEffect } from '~/platform/app-state/use-app-state-effect';
import { useGetLatestWearableRecordDateQuery } from '~/services/wearables/endpoints';
import { selectLastSyncedWearableDataDate } from '~/store/slices/core-loop';
import { useAppDispatch, useAppSelector } from '~/store/store';
import { newDateWithArgs } from '~/utils/dates';

import { syncWearables } from './sync-wearables';
import { useHealthPermissions } from './use-health-permissions';

function isDayBefore(now: Date, date: string | null | undefined): boolean {
  if (!date) return false;
  try {
    return isSameDay(newDateWithArgs(date), subDays(now, 1));
  } catch {
    // An invalid date counts as not synced.
    return false;
  }
}

/**
 * Sends yesterday's health data once a day. If that fails, tries again when the member returns to the app.
 */
export function useSyncWearables(skip: boolean) {
  const dispatch = useAppDispatch();
  const lastSynced = useAppSelector(selectLastSyncedWearableDataDate);
  const latest = useGetLatestWearableRecordDateQuery(undefined, { skip });
  const { hasSleepPermission, hasStepCountPermission } = useHealthPermissions();
  const isSyncing = useRef(false);
  // Updated whenever the member returns to the app, which may run for days on a phone.
  const [now, setNow] = useState(() => new Date());
  useAppStateEffect({ onForeground: () => setNow(new Date()) });

  const isSent = isDayBefore(now, lastSynced) || isDayBefore(now, latest.data);
  const isDue = !skip && !latest.isLoading && !isSent;
  useEffect(() => {
    if (!isDue || isSyncing.current) return;
    isSyncing.current = true;
    const finish = () => {
      isSyncing.current = false;
    };
    dispatch(syncWearables()).then(finish, finish);
  }, [dispatch, isDue, now, hasSleepPermission, hasStepCountPermission]);
}
