import { useEffect } from 'react';

import { workSettled, workUnsaved } from '~/store/slices/notifications';
import { useAppDispatch } from '~/store/store';
import '~/translations/en/shared';
import '~/translations/en/storage-refused';
import { t } from '~/translations/i18n';

const subject = 'storage';

/**
 * Shows a message that the phone can't save data. It stays until the member dismisses it or saving works
 * again.
 */
export function StorageRefusedNotice() {
  const dispatch = useAppDispatch();
  useEffect(() => {
    const message = { body: t('storage-refused.message') };
    const actions = [{ label: t('toast.dismiss') }];
    dispatch(workUnsaved({ subject, message: { message, actions, dismissAfter: null } }));
    return () => void dispatch(workSettled(subject));
  }, [dispatch]);
  return null;
}
