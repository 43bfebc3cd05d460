import { useEffect } from 'react';

import { cancelOldReflectBiologyReminders } from '~/notifications/reflect-biology';

/** Keeps the phone's reminders for Classic members. Each kind of reminder has its `Scheduler` here. */
export function NotificationsScheduler() {
  useEffect(() => {
    cancelOldReflectBiologyReminders().catch(() => undefined);
  }, []);
  return null;
}
