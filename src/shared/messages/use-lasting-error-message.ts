import { useCallback } from 'react';

import '~/translations/en/shared';
import { t } from '~/translations/i18n';

import { useMessage } from './use-message';

/** Shows a toast that stays until the member dismisses it. */
export function useLastingErrorMessage() {
  const { addMessage } = useMessage();
  return useCallback(
    (body: string) =>
      addMessage({
        messageType: 'TOAST',
        message: { body },
        actions: [{ label: t('toast.dismiss') }],
        dismissAfter: null,
      }),
    [addMessage],
  );
}
