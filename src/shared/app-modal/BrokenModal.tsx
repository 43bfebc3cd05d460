import { useEffect, useEffectEvent } from 'react';

import { useMessage } from '~/shared/messages/use-message';
import '~/translations/en/shell';
import { t } from '~/translations/i18n';

import { useAppModal } from './AppModalProvider';

/**
 * Closes a modal whose content throws an error, and tells the member. Otherwise, the modal would still be
 * open after a restart of the app's content, and fail again.
 */
export function BrokenModal() {
  const { state } = useAppModal();
  const { showToast } = useMessage();
  const leave = useEffectEvent(() => {
    if (state.isVisible) state.close();
    showToast(t('error-boundary.title'));
  });
  useEffect(() => leave(), []);
  return null;
}
