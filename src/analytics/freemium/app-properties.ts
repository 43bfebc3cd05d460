import { language } from '~/translations/i18n';
import { getUserCountryRegion } from '~/translations/locale';
import { buildDate, BuildName, ManifestRevisionId } from '~/utils/build-info';
import { getTimeZone } from '~/utils/time-zone';

import { stripNullAndUndefined } from '../properties';
import { readDate } from '../read-date';
import { FREEMIUM_APP_ANALYTICS_NAME_IDENTIFIER } from './app-name';

/** Returns properties of the phone and the app build, for Freemium analytics. */
export const getAppProperties = () =>
  stripNullAndUndefined({
    platform: 'android',
    revision: ManifestRevisionId,
    app_environment: BuildName,
    bundle_built_at: readDate(buildDate)?.toISOString(),
    timezone: getTimeZone(),
    languageLocale: language,
    regionCode: getUserCountryRegion(),
    app: FREEMIUM_APP_ANALYTICS_NAME_IDENTIFIER,
  });
