import type { notifications } from '~/translations/en/notifications';
import { t, type TextOptions } from '~/translations/i18n';

export type ReminderKey = keyof (typeof notifications)['notifications'];

export const getReminderContent = (key: ReminderKey, parameters: TextOptions = {}) => ({
  title: t(`notifications.${key}.title`, parameters),
  body: t(`notifications.${key}.body`, parameters),
});
