import { BuildName } from '~/utils/build-info';

/** The name under which data of the Freemium edition is filed. */
export const FREEMIUM_APP_ANALYTICS_NAME_IDENTIFIER = `KIV Freemium ${BuildName.charAt(0).toUpperCase()}${BuildName.slice(1)}`;
