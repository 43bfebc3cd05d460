import { useEffect, useEffectEvent, useRef, useState } from 'react';

import { useAppStateEffect } from '~/platform/app-state/use-app-state-effect';
import { useIsAppActive } from '~/platform/app-state/use-is-app-active';
import { sentryService } from '~/platform/crash-reports/sentry-service';

import type { NotificationIdentifier } from './notification-identifier';
import { rescheduleReminders, type ReminderRequest } from './reschedule-reminders';

const QUIET_MS = 5000;

interface Props {
  identifier: NotificationIdentifier;
  /** Works out the reminders of that kind from what the member did. While that isn't known, those planned stay. */
  inputsHook: () => readonly ReminderRequest[] | undefined;
}

/** Keeps the phone's reminders of one kind in step with the member, once their changes have settled. */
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

  // By then it may be another day, with other reminders, or the member has allowed alarms in the phone's settings: only
  // what is planned after that comes on time.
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
    // A phone stops the timers of an app that was left: whoever logs a test meal and pockets the phone wouldn't hear of
    // what comes after it.
    if (!isActive) return plan();
    const timer = setTimeout(plan, QUIET_MS);
    return () => clearTimeout(timer);
  }, [identifier, wanted, isActive]);

  return null;
}
