import { showAlert } from '~/platform/dialogs';
import '~/translations/en/unsaved-changes';
import { t } from '~/translations/i18n';

/** Returns a function that asks whether to discard the changes. Calls `onConfirm` if the member agrees. */
export const useDiscardAlert = (onConfirm: () => void) => () =>
  showAlert({
    title: t('unsaved-changed-alert.discard-alert-title'),
    message: t('unsaved-changed-alert.discard-alert-message'),
    buttons: [
      { text: t('unsaved-changed-alert.discard-alert-confirm'), onPress: onConfirm, isDestructive: true },
      { text: t('unsaved-changed-alert.discard-alert-cancel') },
    ],
  });
