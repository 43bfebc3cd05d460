import { differenceInMinutes } from 'date-fns';

import { cancelNotificationsWith } from './reschedule-reminders';

const LINK_LIFETIME_MINUTES = 1650;

/** Earlier versions of the app left theirs behind, marked in a way of their own. */
export const cancelOldReflectBiologyReminders = () =>
  cancelNotificationsWith('local_notification_type', 'task-reflect-biology');

/** The questions are about the day of the reminder, so its link dies soon after. */
export const isOldReflectBiologyTaskNotification = (firedAt: Date): boolean =>
  differenceInMinutes(new Date(), firedAt) > LINK_LIFETIME_MINUTES;
