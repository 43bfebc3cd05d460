import { differenceInMinutes } from 'date-fns';

import { cancelNotificationsWith } from './reschedule-reminders';

const LINK_LIFETIME_MINUTES = 1650;

/** Cancels the reminders that earlier versions of the app have scheduled. These are marked differently. */
export const cancelOldReflectBiologyReminders = () =>
  cancelNotificationsWith('local_notification_type', 'task-reflect-biology');

/**
 * Whether the link of a reminder has expired. Its questions are about the day on which the reminder was
 * shown.
 */
export const isOldReflectBiologyTaskNotification = (firedAt: Date): boolean =>
  differenceInMinutes(new Date(), firedAt) > LINK_LIFETIME_MINUTES;
