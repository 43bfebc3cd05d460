import { getNotificationPermission } from '~/platform/notifications';
import { language } from '~/translations/i18n';
import { getUserCountryRegion } from '~/translations/locale';
import { buildDate, BuildName, ManifestRevisionId } from '~/utils/build-info';

import { stripNullAndUndefined } from '../properties';
import { readDate } from '../read-date';

/** Returns properties of the phone and the app build, for Classic analytics. */
export async function getAppProperties() {
  return stripNullAndUndefined({
    platform: 'android',
    revision: ManifestRevisionId,
    notification_status: (await getNotificationPermission()).status,
    app_variant: BuildName,
    languageLocale: language,
    regionCode: getUserCountryRegion(),
    bundle_built_at: readDate(buildDate)?.toISOString(),
  });
}
