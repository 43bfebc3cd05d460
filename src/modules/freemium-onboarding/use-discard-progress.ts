import { showAlert } from '~/platform/dialogs';
import { useLogout } from '~/shared/identity/use-logout';
import '~/translations/en/create-account';
import { t } from '~/translations/i18n';

/**
 * Returns a function that asks whether to discard the progress. "Yes" logs out, which opens the launch
 * screen.
 */
export function useDiscardProgress() {
  const { onLogout } = useLogout();
  return () =>
    showAlert({
      title: t('create-account-screen.discard-alert.title'),
      message: t('create-account-screen.discard-alert.message'),
      buttons: [
        { text: t('create-account-screen.discard-alert.confirm'), onPress: onLogout, isDestructive: true },
        { text: t('create-account-screen.discard-alert.cancel') },
      ],
    });
}
