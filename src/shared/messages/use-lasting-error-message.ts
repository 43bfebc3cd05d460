import { useFocusEffect } from '@react-navigation/native';
import { useCallback, useRef } from 'react';

import { onHideNotification, selectNotificationSerial, type AppMessage } from '~/store/slices/notifications';
import { useAppDispatch } from '~/store/store';
import '~/translations/en/shared';
import '~/translations/en/shell';
import { t } from '~/translations/i18n';

import { useMessage } from './use-message';

/**
 * Returns a function that shows an error until the member dismisses it, tries again or leaves the screen.
 * Without a text, it removes the error: call it this way when a new attempt starts or succeeds.
 */
export function useLastingErrorMessage(messageType: AppMessage['messageType'] = 'TOAST') {
  const dispatch = useAppDispatch();
  const { showToast } = useMessage();
  const shown = useRef<number>(undefined);
  const showError = useCallback(
    (body?: string, tryAgain?: () => void) =>
      dispatch((_, getState) => {
        const offers = tryAgain ? [{ label: t('load-failure.try-again'), action: tryAgain }] : [];
        const actions = [...offers, { label: t('toast.dismiss') }];
        if (body) showToast(body, { messageType, actions, dismissAfter: null });
        const serial = selectNotificationSerial(getState());
        // Another message may have replaced this one.
        if (!body && shown.current === serial) dispatch(onHideNotification());
        shown.current = body ? serial : undefined;
      }),
    [dispatch, showToast, messageType],
  );
  useFocusEffect(useCallback(() => () => showError(), [showError]));
  return showError;
}
