import { showAlert } from '~/platform/dialogs';
import '~/translations/en/task-screens';
import { t } from '~/translations/i18n';

/** Asks whether to mark a completed task as incomplete. */
export const showDeleteAlert = (onConfirm: () => void) =>
  showAlert({
    title: t('reset-tasks-alert.title'),
    message: t('reset-tasks-alert.message'),
    buttons: [
      { text: t('reset-tasks-alert.confirm'), onPress: onConfirm, isDestructive: true },
      { text: t('reset-tasks-alert.cancel') },
    ],
  });
