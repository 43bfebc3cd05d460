import { workUnsaved, type AppMessage } from '~/store/slices/notifications';
import { useAppDispatch } from '~/store/store';
import '~/translations/en/shared';
import '~/translations/en/shell';
import { t } from '~/translations/i18n';

import { useMessage } from './use-message';

const TOAST_MS = 2000;

interface Options extends Pick<AppMessage, 'messageType'> {
  /** For whoever has left the screen that was saved: nothing else has kept what they wrote. */
  anotherTry?: { subject: string; start: () => void };
}

/**
 * Returns what says that something wasn't saved. With another try in it, the message comes back after all others until it
 * is answered. Whatever saves the same once more begins with `workSettled`: an old try would undo newer changes.
 */
export function useTellUnsaved() {
  const dispatch = useAppDispatch();
  const { showToast } = useMessage();
  return (body: string, { messageType, anotherTry }: Options = {}) => {
    if (!anotherTry) return showToast(body, { messageType, dismissAfter: TOAST_MS });
    const { subject, start } = anotherTry;
    const actions = [{ label: t('load-failure.try-again'), action: start }, { label: t('toast.dismiss') }];
    const message = { messageType, message: { body }, actions, dismissAfter: null };
    dispatch(workUnsaved({ subject, message }));
  };
}
