import '~/translations/en/notifications';
import { t } from '~/translations/i18n';
import type { EnglishTexts, TextOptions } from '~/translations/types';

export type ReminderKey = keyof EnglishTexts['notifications'];

export const getReminderContent = (key: ReminderKey, parameters: TextOptions = {}) => ({
  title: t(`notifications.${key}.title`, parameters),
  body: t(`notifications.${key}.body`, parameters),
});
