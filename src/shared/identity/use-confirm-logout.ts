import { showAlert } from '~/platform/dialogs';
import { selectUnansweredMeals } from '~/store/slices/outbox';
import { useAppSelector } from '~/store/store';
import '~/translations/en/user-settings';
import { t } from '~/translations/i18n';

import { useLogout } from './use-logout';

interface Options {
  /** Replaces the usual message, for members who would lose more than a meal. */
  warning?: string;
  onConfirm?: () => void;
}

/** Returns a function that asks for confirmation, and then logs the member out. */
export function useConfirmLogout({ warning, onConfirm }: Options = {}) {
  const { onLogout } = useLogout();
  const isMealUnsaved = useAppSelector((state) => selectUnansweredMeals(state).length > 0);
  const message = isMealUnsaved ? 'drawer.log-out-alert-unsaved-meal' : 'drawer.log-out-alert-message';
  return () =>
    showAlert({
      title: t('drawer.log-out-alert-title'),
      message: warning ?? t(message),
      buttons: [
        {
          text: t('drawer.log-out-alert-confirm'),
          onPress() {
            onConfirm?.();
            onLogout();
          },
        },
        { text: t('drawer.log-out-alert-cancel') },
      ],
    });
}
