import { useCallback } from 'react';

import '~/translations/en/shared';
import { t } from '~/translations/i18n';

import { useMessage } from './use-message';

/** Shows a toast that stays until the member dismisses it. */
export function useLastingErrorMessage() {
  const { showToast } = useMessage();
  return useCallback(
    (body: string) => showToast(body, { actions: [{ label: t('toast.dismiss') }], dismissAfter: null }),
    [showToast],
  );
}
