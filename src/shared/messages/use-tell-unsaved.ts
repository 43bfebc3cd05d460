import { workUnsaved, type AppMessage } from '~/store/slices/notifications';
import { useAppDispatch } from '~/store/store';
import '~/translations/en/shared';
import '~/translations/en/shell';
import { t } from '~/translations/i18n';

import { useMessage } from './use-message';

const TOAST_MS = 2000;

interface Options extends Pick<AppMessage, 'messageType'> {
  /** Set this if the member has already left the screen, because their input isn't kept anywhere else. */
  anotherTry?: { subject: string; start: () => void };
}

/**
 * Returns a function that says that something wasn't saved. With `anotherTry`, the message comes back after
 * other messages until the member responds.
 *
 * Before you save the same `subject` again, dispatch `workSettled`. Otherwise an old attempt could undo newer
 * changes.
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
