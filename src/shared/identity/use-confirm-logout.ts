import { showAlert } from '~/platform/dialogs';
import '~/translations/en/user-settings';
import { t } from '~/translations/i18n';

import { useLogout } from './use-logout';

/** Asks a Classic member whether they mean it, and then logs them out. */
export function useConfirmLogout() {
  const { onLogout } = useLogout();
  return () =>
    showAlert({
      title: t('drawer.log-out-alert-title'),
      message: t('drawer.log-out-alert-message'),
      buttons: [
        { text: t('drawer.log-out-alert-confirm'), onPress: onLogout },
        { text: t('drawer.log-out-alert-cancel') },
      ],
    });
}
