import { DSLinkButton } from 'design-system';

import { CgmSensorType } from '~/domain/test-programme/study';
import { openWithPhone } from '~/platform/browser/open-with-phone';
import { showAlert } from '~/platform/dialogs';
import { useStudyCountry } from '~/store/slices/auth-selectors';
import '~/translations/en/blood-sugar-sensor';
import { t } from '~/translations/i18n';
import { ExternalUrls } from '~/utils/external-urls';

import { useSensor } from '../use-sensor';

interface StorePages {
  libre3: string;
  libreLink: string;
}

const storePages: Readonly<Partial<Record<string, StorePages>>> = {
  GB: { libre3: ExternalUrls.Libre3UKAndroidApp, libreLink: ExternalUrls.LibreLinkUKAndroidApp },
  US: { libre3: ExternalUrls.Libre3USAndroidApp, libreLink: ExternalUrls.LibreLinkUSAndroidApp },
};

/** A link to the reader app for the member's sensor, in the app store of their country. */
export function ReaderAppLink() {
  const app = useSensor().type === CgmSensorType.LIBRE_3 ? 'libre3' : 'libreLink';
  const page = storePages[useStudyCountry() ?? '']?.[app];
  const sayNotFound = () => showAlert({ title: t('apply-blood-sugar-sensor.librelink-app-error') });
  return (
    <DSLinkButton
      size="xl"
      iconName="Link"
      iconPosition="right"
      text={t(
        app === 'libre3'
          ? 'apply-blood-sugar-sensor.download-libre3-app'
          : 'apply-blood-sugar-sensor.download-librelink-app',
      )}
      onPress={() => (page ? openWithPhone(page).catch(sayNotFound) : sayNotFound())}
    />
  );
}
