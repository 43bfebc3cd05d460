import { getNotificationPermission } from '~/platform/notifications';
import { language } from '~/translations/i18n';
import { getUserCountryRegion } from '~/translations/locale';
import { buildDate, BuildName, ManifestRevisionId } from '~/utils/build-info';

import { stripNullAndUndefined } from '../properties';
import { readDate } from '../read-date';

/** The phone and the build, as properties of the Classic edition's member. */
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
