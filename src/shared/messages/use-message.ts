import { useCallback, useMemo } from 'react';

import type { FailureReport } from '~/platform/crash-reports/reports';
import { sentryService } from '~/platform/crash-reports/sentry-service';
import { onHideNotification, onShowNotification, type AppMessage } from '~/store/slices/notifications';
import { useAppDispatch } from '~/store/store';
import '~/translations/en/shared';
import '~/translations/en/shell';
import { t } from '~/translations/i18n';

export const DefaultUIMessageDismissTime = 3000;
export const DefaultUIMessageWithActionDismissTime = 5000;

/** Returns functions that show a toast on any screen. A new toast replaces the current one. */
export function useMessage() {
  const dispatch = useAppDispatch();
  return useMemo(() => {
    const addMessage = (message: AppMessage) => void dispatch(onShowNotification(message));
    return {
      addMessage,
      /** Shows one sentence at the bottom of the screen. By default, it soon disappears. */
      showToast: (body: string, options?: Omit<AppMessage, 'message'>) =>
        addMessage({ messageType: 'TOAST', message: { body }, ...options }),
      /** Removes the toast at once, without calling its `onFinish`. */
      removeMessage: () => void dispatch(onHideNotification()),
      showGenericErrorMessage: (report: FailureReport) => {
        sentryService.captureException(report);
        addMessage({ message: { body: t('error-boundary.title') } });
      },
    };
  }, [dispatch]);
}

export function useBadInputErrorMessage() {
  const { showToast } = useMessage();
  return {
    displayBadInputError: () =>
      showToast(t('error-messages.bad-input-error'), { dismissAfter: DefaultUIMessageDismissTime }),
  };
}

export function useNetworkErrorMessage() {
  const { showToast } = useMessage();
  const displayNetworkErrorMessage = useCallback(
    () => showToast(t('error-messages.network-error'), { dismissAfter: DefaultUIMessageDismissTime }),
    [showToast],
  );
  return { displayNetworkErrorMessage };
}
