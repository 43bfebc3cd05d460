import type { AppMessage } from '~/store/slices/notifications';
import '~/translations/en/shared';
import '~/translations/en/shell';
import { t } from '~/translations/i18n';

import { useMessage } from './use-message';

const TOAST_MS = 2000;

interface Options extends Pick<AppMessage, 'messageType'> {
  /** For whoever has left the screen that was saved: nothing else has kept what they wrote. */
  tryAgain?: () => void;
}

/** Returns what says that something wasn't saved. With another try in it, the message stays until it is answered. */
export function useTellUnsaved() {
  const { showToast } = useMessage();
  return (body: string, { messageType, tryAgain }: Options = {}) => {
    if (!tryAgain) return showToast(body, { messageType, dismissAfter: TOAST_MS });
    const actions = [{ label: t('load-failure.try-again'), action: tryAgain }, { label: t('toast.dismiss') }];
    showToast(body, { messageType, actions, dismissAfter: null });
  };
}
