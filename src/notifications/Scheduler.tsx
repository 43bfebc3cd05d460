import { useEffect, useEffectEvent, useRef, useState } from 'react';

import { useAppStateEffect } from '~/platform/app-state/use-app-state-effect';
import { useIsAppActive } from '~/platform/app-state/use-is-app-active';
import { sentryService } from '~/platform/crash-reports/sentry-service';

import type { NotificationIdentifier } from './notification-identifier';
import { rescheduleReminders, type ReminderRequest } from './reschedule-reminders';

const QUIET_MS = 5000;

interface Props {
  identifier: NotificationIdentifier;
  /** Returns the reminders of this kind. `undefined` leaves the scheduled reminders as they are. */
  inputsHook: () => readonly ReminderRequest[] | undefined;
}

/**
 * Schedules the reminders of one kind again when they change. Waits until they haven't changed for
 * `QUIET_MS`.
 */
export function Scheduler({ identifier, inputsHook }: Props) {
  const requests = inputsHook();
  const reschedule = useEffectEvent(async () => {
    if (!requests) return;
    await rescheduleReminders(identifier, requests).catch(
      sentryService.reportAs({
        title: 'Notifications Error',
        message: `Could not reschedule the ${identifier}s`,
      }),
    );
  });

  // Schedules the reminders again when the member returns to the app. It may be another day. Or the member
  // may have allowed alarms in the phone's settings, which only helps reminders that are scheduled
  // afterwards.
  const [returnedAt, setReturnedAt] = useState<number>();
  useAppStateEffect({ onForeground: () => setReturnedAt(Date.now()) });

  const wanted = JSON.stringify([requests, returnedAt]);
  const planned = useRef<string>(undefined);
  const isActive = useIsAppActive();
  useEffect(() => {
    if (wanted === planned.current) return undefined;
    const plan = () => {
      planned.current = wanted;
      void reschedule();
    };
    // Phones stop the timers of apps in the background, so this doesn't wait. Otherwise, members who log a
    // test meal and put their phone away wouldn't get the reminders that follow it.
    if (!isActive) return plan();
    const timer = setTimeout(plan, QUIET_MS);
    return () => clearTimeout(timer);
  }, [identifier, wanted, isActive]);

  return null;
}
