import { useEffect } from 'react';

import { NotificationIdentifier as Kind } from '~/notifications/notification-identifier';
import { cancelOldReflectBiologyReminders } from '~/notifications/reflect-biology';
import { cancelAllReminders } from '~/notifications/reschedule-reminders';
import { Scheduler } from '~/notifications/Scheduler';
import { selectAppAccessStatus } from '~/store/slices/auth-selectors';
import { useAppSelector } from '~/store/store';

import {
  useBloodSugarReminderInputs,
  useBloodTestReminderInputs,
  useCheckLibre3SensorReminderInputs,
  useDailyReminderInputs,
  useScanReminderInputs,
  useSetMealReminderInputs,
  useTaskAbsoluteReminderInputs,
  useTaskRelativeReminderInputs,
} from './use-reminder-inputs';

/**
 * Schedules reminders. For members without access to the app, cancels them instead, because they couldn't
 * open any link.
 */
export function NotificationsScheduler() {
  const hasAccess = useAppSelector(selectAppAccessStatus) !== 'Deny';
  useEffect(() => {
    if (!hasAccess) cancelAllReminders().catch(() => undefined);
  }, [hasAccess]);
  return hasAccess ? <Schedulers /> : null;
}

/** Schedules the reminders of the test programme for Classic members. */
function Schedulers() {
  useEffect(() => {
    cancelOldReflectBiologyReminders().catch(() => undefined);
  }, []);
  return (
    <>
      <Scheduler identifier={Kind.BloodTestReminder} inputsHook={useBloodTestReminderInputs} />
      <Scheduler identifier={Kind.DailyReminder} inputsHook={useDailyReminderInputs} />
      <Scheduler identifier={Kind.ScanReminder} inputsHook={useScanReminderInputs} />
      <Scheduler identifier={Kind.SetMealReminder} inputsHook={useSetMealReminderInputs} />
      <Scheduler identifier={Kind.TaskAbsoluteReminder} inputsHook={useTaskAbsoluteReminderInputs} />
      <Scheduler identifier={Kind.TaskRelativeReminder} inputsHook={useTaskRelativeReminderInputs} />
      <Scheduler identifier={Kind.SensorReminder} inputsHook={useCheckLibre3SensorReminderInputs} />
      <Scheduler identifier={Kind.BloodSugarReminder} inputsHook={useBloodSugarReminderInputs} />
    </>
  );
}
