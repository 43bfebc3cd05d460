import { useMessage } from '~/shared/messages/use-message';
import '~/translations/en/app-updates';
import { t } from '~/translations/i18n';

import { fetchNativeUpdate, fetchOtaUpdate } from './app-updates';

/** Returns a function that gets the newer version. If that fails, the member sees a message. */
export function useFetchUpdate() {
  const { showToast } = useMessage();
  return (updateType: 'native' | 'OTA') => {
    const fetchUpdate = updateType === 'native' ? fetchNativeUpdate : fetchOtaUpdate;
    return fetchUpdate(() => showToast(t(`force-ota-update-modal.error-${updateType}`)));
  };
}
