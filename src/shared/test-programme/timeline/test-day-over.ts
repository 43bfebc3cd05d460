import { showAlert } from '~/platform/dialogs';
import { openIntercomChat } from '~/shared/support/kiv-intercom';
import '~/translations/en/test-day-over';
import { t } from '~/translations/i18n';

/** A test belongs to its day: another one is for support to give. */
export const sayTestDayIsOver = () =>
  showAlert({
    title: t('test-day-over.title'),
    message: t('test-day-over.body'),
    buttons: [
      { text: t('test-day-over.contact-us'), onPress: () => void openIntercomChat('test_day_over', 'chat') },
      { text: t('test-day-over.close') },
    ],
  });
