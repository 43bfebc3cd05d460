import { showAlert } from '~/platform/dialogs';
import { mayRemindLate, openAlarmSettings } from '~/platform/notifications/punctual-reminders';
import '~/translations/en/user-settings';
import { t } from '~/translations/i18n';

/** For whoever has just allowed notifications: the tests have their times, and some reminders would come too late. */
export async function askForPunctualReminders(): Promise<void> {
  if (!mayRemindLate) return;
  await new Promise<void>((resolve) =>
    showAlert({
      title: t('user-settings.punctual-reminders.title'),
      message: t('user-settings.punctual-reminders.body'),
      isCancelable: false,
      buttons: [
        { text: t('user-settings.punctual-reminders.decline'), onPress: resolve },
        {
          text: t('user-settings.punctual-reminders.accept'),
          onPress: () => void openAlarmSettings().finally(resolve),
        },
      ],
    }),
  );
}
